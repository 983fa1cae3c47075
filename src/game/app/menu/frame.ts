/** The frame of a menu: a page for each tab, with entries on the left. An entry shows its pane on the right. */

export interface Menu {
  /** Whether the menu sets up an online room. */
  connect: boolean
  /** Functions that are called whenever the menu opens. */
  menuUpdates: (() => void)[]
  /** Returns the mode that is selected on the first page of the menu. */
  mode?(): string | undefined
  /** Updates which characters are marked as banned, after another mode was selected. */
  updateActive?(): void
  /** Updates which cards are marked as banned. */
  updateActiveCard?(): void
  close(): void
}

export interface MenuPage extends HTMLDivElement {
  left: HTMLDivElement
  right: HTMLDivElement
}
/** An entry on the left of a menu page. */
export interface MenuEntry extends HTMLDivElement {
  /** The pane that the entry shows on the right of the page. */
  link: HTMLDivElement
  /** The id of the mode or pack that the entry stands for. On the page of extensions, it can also be `get` or `create`. */
  mode?: string
  /** Fills the entry's pane before it is first shown. */
  fill?: () => void
}

const LONG_LABEL_LENGTH = 5

const createPage = (): MenuPage => {
  const page = ui.create.div('.page') as MenuPage
  page.left = lib.setScroll(ui.create.div('.left', page))
  page.right = lib.setScroll(ui.create.div('.right', page))
  return page
}

/** Builds the frame of a menu, and returns its pages by tab. */
export const createMenuFrame = <Tab extends string>(tabs: readonly Tab[], position: Element): Record<Tab, MenuPage> => {
  const frame = ui.create.div('.menu.frame', position)
  const strip = ui.create.div('.tabs', frame)
  const content = ui.create.div('.content', frame)
  const pages = tabs.map(createPage)
  const switchTab = (index: number): void => {
    if (buttons[index].classList.contains('disabled')) return
    buttons.forEach((button, i) => button.classList.toggle('active', i === index))
    strip.style.setProperty('--active', String(index))
    if (pages[index].isConnected) return
    content.replaceChildren(pages[index])
    openFirstEntry(pages[index])
  }
  const buttons = tabs.map((tab, index) => ui.create.div('', tab, strip, () => switchTab(index)))
  ui.create.div('.underline', strip)
  strip.style.setProperty('--tabs', String(tabs.length))
  switchTab(0)
  ui.click.menuTab = (tab) => {
    const index = tabs.indexOf(tab as Tab)
    if (index >= 0) switchTab(index)
  }
  return Object.fromEntries(tabs.map((tab, index) => [tab, pages[index]])) as Record<Tab, MenuPage>
}

export const getActiveEntry = ({ left }: MenuPage): MenuEntry | null => left.querySelector<MenuEntry>(':scope > .active')

/** Shows the pane of an entry, or an empty page if there is no entry. */
export const openEntry = (page: MenuPage, entry?: MenuEntry | null): void => {
  if (entry?.classList.contains('active') && entry.link.isConnected) return
  const last = getActiveEntry(page)
  last?.classList.remove('active')
  entry?.classList.add('active')
  entry?.fill?.()
  delete entry?.fill
  page.right.replaceChildren(...(entry ? [entry.link] : []))
  // Setting `scrollTop` forces a layout, so skip it for the first entry.
  if (last) page.right.scrollTop = 0
}

const isEntryShown = (node: HTMLElement): boolean => node.style.display !== 'none'

/** Opens the first entry of a page, unless another one is already active. */
export const openFirstEntry = (page: MenuPage): void =>
  openEntry(
    page,
    getActiveEntry(page) ??
      Array.from(page.left.children as HTMLCollectionOf<MenuEntry>).find((entry) => entry.link && isEntryShown(entry)),
  )

export const disableEntry = (page: MenuPage, entry: MenuEntry): void => {
  entry.classList.add('disabled')
  if (entry.classList.contains('active')) openEntry(page, page.left.querySelector<MenuEntry>(':scope > :not(.disabled)'))
}

/** Clears and disables a menu entry when the player joins an online game, so that the host cannot read its data. */
export const hideFromHosts = (page: MenuPage, entry: MenuEntry): void =>
  void lib.onjoin.push(() => {
    entry.link.replaceChildren()
    disableEntry(page, entry)
  })

/** Adds an entry that shows its pane when pressed, and then calls `opened`. */
export const addEntry = (page: MenuPage, label: string, mode?: string, opened?: () => void): MenuEntry => {
  const entry = ui.create.div('.menubutton.large', label, page.left) as MenuEntry
  entry.classList.toggle('smallfont', label.length >= LONG_LABEL_LENGTH)
  entry.link = ui.create.div()
  if (mode) entry.mode = mode
  return entry.listen(() => {
    if (entry.matches('.active, .disabled, .unselectable')) return
    openEntry(page, entry)
    opened?.()
  })
}

/** Adds round buttons to the corner of a pane, the first one outermost. */
export const addCornerButtons = (pane: Element, buttons: Record<string, (button: HTMLDivElement) => void>): HTMLDivElement[] => {
  const corner = ui.create.div('.corner', pane)
  return Object.entries(buttons).map(([label, press]) => {
    const button = ui.create.div('.menubutton.round', label, corner)
    return button.listen(() => press(button))
  })
}
