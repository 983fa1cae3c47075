/** Helpers that open the menu, find its elements and press them. */

export const press = (node: Element | null | undefined): void => (node as HTMLElement).click()

const findByText = (selector: string, text: string): Element | undefined =>
  [...ui.menuContainer!.querySelectorAll(selector)].find((node) => node.textContent === text)

export const findEntry = (label: string): Element | undefined => findByText('.page > .left > *', label)
export const findRow = (label: string): Element | undefined => findByText('.config > .label', label)?.parentElement ?? undefined
export const findButton = (label: string): Element | undefined => findByText('button, .round, .pointerdiv, .menubutton', label)

/** Rebuilds the menu and opens one of its tabs. `label` selects an entry of the tab. */
export const openMenu = (tab: string, label?: string): void => {
  ui.menuContainer?.remove()
  ui.create.menu()
  ui.click.configMenu!()
  ui.click.menuTab!(tab)
  if (label) press(findEntry(label))
}
