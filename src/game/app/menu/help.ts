/** The help pages. They replace the other entries until the player goes back. */
import { type MenuPage, getActiveEntry, addEntry, openEntry } from './frame.ts'
import { HELP_TOPICS } from './topics.ts'

declare global {
  interface Click {
    /** Shows a help page in the open menu. */
    helpMenu?(title: string): void
  }
}

const HELP_LABEL = '帮助'
const BACK_LABEL = '返回'

Object.assign(lib.help, HELP_TOPICS)

export const buildHelpPage = (page: MenuPage): void => {
  const others = Array.from(page.left.children)
  const topics = Object.entries(lib.help).map(([title, text]) => {
    const entry = addEntry(page, title)
    entry.link.className = 'help'
    entry.link.innerHTML = text
    entry.classList.add('nodisplay')
    return entry
  })
  const toggleHelpPages = (): void => {
    const opens = button.textContent === HELP_LABEL
    button.textContent = opens ? BACK_LABEL : HELP_LABEL
    for (const entry of others) entry.classList.toggle('nodisplay', opens)
    for (const topic of topics) topic.classList.toggle('nodisplay', !opens)
    const showsTopic = topics.includes(getActiveEntry(page)!)
    if (opens !== showsTopic) openEntry(page, (opens ? topics : others)[0] as (typeof topics)[0])
  }
  const button = ui.create.div('.menubutton.large', HELP_LABEL, page.left, toggleHelpPages)
  ui.click.helpMenu = (title) => {
    ui.click.menuTab!('其它')
    if (button.textContent === HELP_LABEL) toggleHelpPages()
    openEntry(
      page,
      topics.find(({ textContent }) => textContent === title),
    )
  }
}
