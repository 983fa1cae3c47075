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
  const otherEntries = Array.from(page.left.children)
  const topics = Object.entries(lib.help).map(([title, text]) => {
    const entry = addEntry(page, title)
    entry.link.className = 'help'
    entry.link.innerHTML = text
    entry.classList.add('nodisplay')
    return entry
  })
  const toggleHelpPages = (): void => {
    const isOpening = button.textContent === HELP_LABEL
    button.textContent = isOpening ? BACK_LABEL : HELP_LABEL
    for (const entry of otherEntries) entry.classList.toggle('nodisplay', isOpening)
    for (const topic of topics) topic.classList.toggle('nodisplay', !isOpening)
    const showsTopic = topics.includes(getActiveEntry(page)!)
    if (isOpening !== showsTopic) openEntry(page, (isOpening ? topics : otherEntries)[0] as (typeof topics)[0])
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
