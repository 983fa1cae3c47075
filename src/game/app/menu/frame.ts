/** The frame of a menu: tabs along the top, each with a page, and on a page entries at the left that each bring something to the right. */

export interface Menu {
  /** It sets up an online room. */
  connect: boolean
  /** Run in order whenever the menu opens. */
  menuUpdates: (() => void)[]
  /** The mode that its first page shows. */
  mode?(): string | undefined
  /** Show anew what is banned, after another mode was chosen. */
  updateActive?(): void
  updateActiveCard?(): void
  close(): void
}

export interface Page extends HTMLDivElement {
  left: HTMLDivElement
  right: HTMLDivElement
}
/** An entry at the left of a page. */
export interface Entry extends HTMLDivElement {
  /** What it brings to the right. */
  link: HTMLDivElement
  /** The mode, the pack or the kind of page that it stands for. */
  mode?: string
  /** Completes what it brings when that shows for the first time. */
  fill?: () => void
}

/** Names from this length on are written smaller. */
const LONG = 5

const createPage = (): Page => {
  const page = ui.create.div('.page') as Page
  page.left = lib.setScroll(ui.create.div('.left', page))
  page.right = lib.setScroll(ui.create.div('.right', page))
  return page
}

/** Builds the frame and answers its pages, by tab. The last frame is the one that `menuTab` turns. */
export const createFrame = <Tab extends string>(tabs: readonly Tab[], position: Element): Record<Tab, Page> => {
  const frame = ui.create.div('.menu.frame', position)
  const strip = ui.create.div('.tabs', frame)
  const content = ui.create.div('.content', frame)
  const pages = tabs.map(createPage)
  const turn = (index: number): void => {
    if (buttons[index].classList.contains('disabled')) return
    buttons.forEach((button, i) => button.classList.toggle('active', i === index))
    strip.style.setProperty('--active', String(index))
    if (pages[index].isConnected) return
    content.replaceChildren(pages[index])
    openFirst(pages[index])
  }
  const buttons = tabs.map((tab, index) => ui.create.div('', tab, strip, () => turn(index)))
  ui.create.div('.underline', strip)
  strip.style.setProperty('--tabs', String(tabs.length))
  turn(0)
  ui.click.menuTab = (tab) => {
    const index = tabs.indexOf(tab as Tab)
    if (index >= 0) turn(index)
  }
  return Object.fromEntries(tabs.map((tab, index) => [tab, pages[index]])) as Record<Tab, Page>
}

export const activeEntry = ({ left }: Page): Entry | null => left.querySelector<Entry>(':scope > .active')

/** Shows what an entry brings, or nothing. */
export const openEntry = (page: Page, entry?: Entry | null): void => {
  if (entry?.classList.contains('active') && entry.link.isConnected) return
  const last = activeEntry(page)
  last?.classList.remove('active')
  entry?.classList.add('active')
  entry?.fill?.()
  delete entry?.fill
  page.right.replaceChildren(...(entry ? [entry.link] : []))
  // The browser lays out the page for this: the first entry needs no scrolling.
  if (last) page.right.scrollTop = 0
}

const isShown = (node: HTMLElement): boolean => node.style.display !== 'none'

/** What a page shows when it opens: the first time, its first entry. */
export const openFirst = (page: Page): void =>
  openEntry(
    page,
    activeEntry(page) ?? Array.from(page.left.children as HTMLCollectionOf<Entry>).find((entry) => entry.link && isShown(entry)),
  )

/** Takes an entry out of use for as long as the page lives. */
export const retireEntry = (page: Page, entry: Entry): void => {
  entry.classList.add('disabled')
  if (entry.classList.contains('active')) openEntry(page, page.left.querySelector<Entry>(':scope > :not(.disabled)'))
}

/** What an entry tells is no host's business: when one lets this page in, it is forgotten, and the entry is out of use. */
export const hideFromHosts = (page: Page, entry: Entry): void =>
  void lib.onjoin.push(() => {
    entry.link.replaceChildren()
    retireEntry(page, entry)
  })

/** Adds an entry. A press on it shows what it brings; `opened` hears of that. */
export const addEntry = (page: Page, label: string, mode?: string, opened?: () => void): Entry => {
  const entry = ui.create.div('.menubutton.large', label, page.left) as Entry
  entry.classList.toggle('smallfont', label.length >= LONG)
  entry.link = ui.create.div()
  if (mode) entry.mode = mode
  return entry.listen(() => {
    if (entry.matches('.active, .disabled, .unselectable')) return
    openEntry(page, entry)
    opened?.()
  })
}

/** Round buttons in the corner of a page, the first one outermost; they belong to what shows at the right. */
export const addCorner = (pane: Element, buttons: Record<string, (button: HTMLDivElement) => void>): HTMLDivElement[] => {
  const corner = ui.create.div('.corner', pane)
  return Object.entries(buttons).map(([label, press]) => {
    const button = ui.create.div('.menubutton.round', label, corner)
    return button.listen(() => press(button))
  })
}
