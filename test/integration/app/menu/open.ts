/** The menu as the next page would build it, and presses on what it shows. */

export const press = (node: Element | null | undefined): void => (node as HTMLElement).click()

const find = (selector: string, text: string): Element | undefined =>
  [...ui.menuContainer!.querySelectorAll(selector)].find((node) => node.textContent === text)

export const entry = (label: string): Element | undefined => find('.page > .left > *', label)
/** The row with that label, whatever else it shows. */
export const row = (label: string): Element | undefined => find('.config > .label', label)?.parentElement ?? undefined
export const button = (label: string): Element | undefined => find('button, .round, .pointerdiv, .menubutton', label)

/** Opens the menu on a tab, and there the page of an entry. */
export const openMenu = (tab: string, label?: string): void => {
  ui.menuContainer?.remove()
  ui.create.menu()
  ui.click.configMenu!()
  ui.click.menuTab!(tab)
  if (label) press(entry(label))
}
