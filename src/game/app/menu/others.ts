/** The page of all else: the running game under the player's control, the console, records, replays and help. */
import { buildConsole } from './console.ts'
import { buildControl } from './control.ts'
import { type Menu, type Page, addEntry } from './frame.ts'
import { buildHelp } from './help.ts'
import { buildRecords } from './records.ts'
import { buildReplays } from './replays.ts'

declare global {
  interface Create {
    /** Fills the page that looks for new versions. */
    updatePage?(pane: HTMLDivElement, page: Page): void
  }
}

export const buildOthers = (page: Page, menu: Menu): void => {
  if (ui.create.updatePage) ui.create.updatePage(addEntry(page, '更新').link, page)
  buildControl(page, menu)
  buildConsole(page, menu)
  buildRecords(page, menu)
  buildReplays(page)
  buildHelp(page)
}
