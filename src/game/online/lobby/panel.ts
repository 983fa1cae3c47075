/** The two buttons of the lobby that count a list of the relay, and the panel that shows it. */

export interface PanelButton<Item> extends HTMLDivElement {
  /** The list as it came last. */
  info?: Item[]
  /** Fills the panel anew, while it is open. */
  refresh?(): void
  take(list: Item[]): void
}

export const createPanelButton = <Item>(label: string, bar: HTMLElement, press: () => void): PanelButton<Item> => {
  const button = ui.create.div('.menubutton.large', label, bar, press) as PanelButton<Item>
  const badge = ui.create.div('.badge', button)
  button.take = (list) => {
    button.info = list
    badge.textContent = list.length ? String(list.length) : ''
    button.refresh?.()
  }
  return button
}

/** Other people's words are never markup. */
export const addText = (parent: HTMLElement, spec: string, text: string): HTMLDivElement =>
  Object.assign(ui.create.div(spec, parent), { textContent: text })

/** A line to write in. Its keys are not the game's. */
export const addInput = (parent: HTMLElement, onenter: () => void): HTMLInputElement => {
  const input: HTMLInputElement = ui.create.node('input', parent)
  input.onkeydown = (event) => {
    event.stopPropagation()
    if (event.key === 'Enter' && !event.isComposing) onenter()
  }
  return input
}

/** The form is built once, so that nobody loses what they are writing; the list below it follows the relay. */
export const openPanel = <Item>(
  button: PanelButton<Item> | undefined,
  buildForm: (form: HTMLElement) => ((items: Item[]) => void) | void,
  addItem: (list: HTMLElement, item: Item) => void,
): void => {
  if (!button?.info) return
  const layer = ui.create.div('.poplayer.entrance', ui.window)
  const panel = ui.create.div('.lobbypanel', layer)
  const updateForm = buildForm(ui.create.div('.form', panel))
  const list = lib.setScroll(ui.create.div('.list', panel))
  button.classList.add('active')
  button.refresh = () => {
    list.replaceChildren()
    for (const item of button.info!) addItem(list, item)
    updateForm?.(button.info!)
  }
  button.refresh()
  layer.listen(({ target }) => {
    if (target !== layer) return
    layer.remove()
    button.classList.remove('active')
    delete button.refresh
  })
}
