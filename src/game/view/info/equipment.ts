/** On phones, the local player selects equipment in a panel. Pressing a card in the panel presses the same card on the table. */

const canConfirm = (): boolean => !!ui.confirm?.str?.includes('o')
const isSelected = (card: Card): boolean => card.classList.contains('selected')
const canSelect = (items: (Card | Player)[]): boolean =>
  items.some(({ classList }) => classList.contains('selectable') && !classList.contains('selected'))

/** Returns what the player must select outside the panel before the choice is complete. */
const describeMissingSelection = (): string | undefined => {
  if (canSelect(game.players)) return '目标'
  return canSelect(game.me.getCards('h')) ? '手牌' : undefined
}

/** After this delay, the panel checks again whether the choice can be confirmed, because the confirm control may appear late. */
const UPDATE_DELAY_MS = 300

export const fillEquipmentPanel = (panel: Dialog, area: HTMLElement): void => {
  _status.event.panel = panel
  panel.add('选择装备')
  panel.clickintro = true
  ui.control.hide()
  panel._onclose = () => ui.control.show()
  const row = ui.create.div('.buttons', panel.content)
  const hint = ui.create.div('.text.center', panel.content)
  const ok = ui.create.div('.menubutton.large.pointerdiv', '确定', ui.create.div('.caption', panel.content))
  const cards = Array.from(area.children) as unknown as Card[]
  const buttons = cards.map((card) => ui.create.button(card, 'card', row, true))
  const updatePanel = (): void => {
    cards.forEach((card, i) => buttons[i].classList.toggle('selected', isSelected(card)))
    ok.classList.toggle('disabled', !canConfirm())
    const missing = !canConfirm() && cards.some(isSelected) && describeMissingSelection()
    hint.textContent = missing ? `请关闭此面板，再选择${missing}` : ''
  }
  buttons.forEach((button, i) => {
    button.classList.add('pointerdiv')
    button.listen(() => {
      _status.clicked = false
      ui.click.card.call(cards[i], 'popequip')
      // Ends the press, as a press on the table does.
      ui.click.window()
      updatePanel()
    })
  })
  updatePanel()
  setTimeout(updatePanel, UPDATE_DELAY_MS)
  ok.listen(() => {
    if (canConfirm()) ui.click.ok()
  })
}
