/** The menu page of everything else: updates, the running game, the console, records, replays and help. */
import { buildUpdates } from '../updates/page.ts'
import { buildConsole } from './console.ts'
import { buildControl } from './control.ts'
import type { Menu, Page } from './frame.ts'
import { buildHelp } from './help.ts'
import { buildRecords } from './records.ts'
import { buildReplays } from './replays.ts'

export const buildOthers = (page: Page, menu: Menu): void => {
  buildUpdates(page)
  buildControl(page, menu)
  buildConsole(page, menu)
  buildRecords(page, menu)
  buildReplays(page)
  buildHelp(page)
}
