/** The lobby's buttons for matches and players. Each shows the length of a list, and opens a panel with the list. */

export interface PanelButton<Item> extends HTMLDivElement {
  /** The latest list from the relay. */
  info?: Item[]
  /** Updates the panel while it is open. */
  refresh?(): void
  setItems(items: Item[]): void
}

export const createPanelButton = <Item>(label: string, bar: HTMLElement, press: () => void): PanelButton<Item> => {
  const button = ui.create.div('.menubutton.large', label, bar, press) as PanelButton<Item>
  const badge = ui.create.div('.badge', button)
  button.setItems = (items) => {
    button.info = items
    badge.textContent = items.length ? String(items.length) : ''
    button.refresh?.()
  }
  return button
}

/** Adds a node with text from other players. The text is never treated as HTML. */
export const addText = (parent: HTMLElement, spec: string, text: string): HTMLDivElement =>
  Object.assign(ui.create.div(spec, parent), { textContent: text })

/** Adds a text field. Typing in it does not trigger keyboard shortcuts. */
export const addInput = (parent: HTMLElement, onenter: () => void): HTMLInputElement => {
  const input: HTMLInputElement = ui.create.node('input', parent)
  input.onkeydown = (event) => {
    event.stopPropagation()
    if (event.key === 'Enter' && !event.isComposing) onenter()
  }
  return input
}

/** Opens a lobby panel with a form and a list. Only the list is rebuilt on changes, so that nobody loses what they are typing. */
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
