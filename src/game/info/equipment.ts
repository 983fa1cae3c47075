/** On phones the own equipment is chosen in a panel: its presses go to the cards on the table. */

const offersOk = (): boolean => !!ui.confirm?.str?.includes('o')

/** The choice needs a moment to offer its buttons. */
const SETTLING = 300

export const fillEquipment = (panel: Dialog, area: HTMLElement): void => {
  panel.add('选择装备')
  panel.clickintro = true
  ui.control.hide()
  panel._onclose = () => ui.control.show()
  const row = ui.create.div('.buttons', panel.content)
  const ok = ui.create.div('.menubutton.large.pointerdiv', '确定', ui.create.div('.caption', panel.content))
  const update = (): void => void ok.classList.toggle('disabled', !offersOk())
  for (const card of Array.from(area.children) as unknown as Card[]) {
    const button = ui.create.button(card, 'card', row, true)
    const show = (): void => void button.classList.toggle('selected', card.classList.contains('selected'))
    button.classList.add('pointerdiv')
    show()
    button.listen(() => {
      _status.clicked = false
      ui.click.card.call(card, 'popequip')
      ui.click.window()
      show()
      update()
    })
  }
  update()
  setTimeout(update, SETTLING)
  ok.listen(() => {
    if (!offersOk()) return
    panel._close()
    ui.click.ok()
  })
}
