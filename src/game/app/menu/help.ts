/** The help pages. They replace the other entries until the player goes back. */
import { type Page, activeEntry, addEntry, openEntry } from './frame.ts'
import { TOPICS } from './topics.ts'

declare global {
  interface Click {
    /** Shows a help page in the open menu. */
    helpMenu?(title: string): void
  }
}

const HELP = '帮助'
const BACK = '返回'

// Modes, packs and extensions add their own topics.
Object.assign(lib.help, TOPICS)

export const buildHelp = (page: Page): void => {
  const others = Array.from(page.left.children)
  const topics = Object.entries(lib.help).map(([title, text]) => {
    const entry = addEntry(page, title)
    entry.link.className = 'help'
    entry.link.innerHTML = text
    entry.classList.add('nodisplay')
    return entry
  })
  const turn = (): void => {
    const opens = button.textContent === HELP
    button.textContent = opens ? BACK : HELP
    for (const entry of others) entry.classList.toggle('nodisplay', opens)
    for (const topic of topics) topic.classList.toggle('nodisplay', !opens)
    const showsTopic = topics.includes(activeEntry(page)!)
    if (opens !== showsTopic) openEntry(page, (opens ? topics : others)[0] as (typeof topics)[0])
  }
  const button = ui.create.div('.menubutton.large', HELP, page.left, turn)
  ui.click.helpMenu = (title) => {
    ui.click.menuTab!('其它')
    if (button.textContent === HELP) turn()
    openEntry(
      page,
      topics.find(({ textContent }) => textContent === title),
    )
  }
}
