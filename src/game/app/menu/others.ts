/** The menu page of everything else: updates, the running game, the console, records, replays and help. */
import { buildUpdatesPage } from '../updates/page.ts'
import { buildConsolePage } from './console.ts'
import { buildControlPage } from './control.ts'
import type { Menu, MenuPage } from './frame.ts'
import { buildHelpPage } from './help.ts'
import { buildRecordsPage } from './records.ts'
import { buildReplaysPage } from './replays.ts'

export const buildOthersPage = (page: MenuPage, menu: Menu): void => {
  buildUpdatesPage(page)
  buildControlPage(page, menu)
  buildConsolePage(page, menu)
  buildRecordsPage(page, menu)
  buildReplaysPage(page)
  buildHelpPage(page)
}
