/** The menu page of records: wins and losses by mode. */
import { confirmOnSecondClick } from '../../view/screen/modals.ts'
import { type Menu, type MenuPage, addEntry, hideFromHosts } from './frame.ts'

const showRecords = (pane: HTMLDivElement): void => {
  const { gameRecord, all } = lib.config
  pane.replaceChildren()
  for (const mode of all.mode) {
    const summary: string | undefined = gameRecord[mode]?.str
    if (!summary) continue
    const record = ui.create.div('.record', pane)
    ui.create.div('.caption', get.translation(mode), record)
    ui.create.div('.text', get.sanitizeHtml(summary), record)
    const resetRecords = (): void => {
      record.remove()
      void game.changeRecord(() => ({ data: {} }), mode)
    }
    ui.create.div('.pointerdiv.linked', '重置', record, confirmOnSecondClick(resetRecords))
  }
}

/** Builds the page of records. It is refreshed whenever the menu opens, because a game may have ended. */
export const buildRecordsPage = (page: MenuPage, { menuUpdates }: Menu): void => {
  const entry = addEntry(page, '战绩')
  menuUpdates.push(() => showRecords(entry.link))
  hideFromHosts(page, entry)
}
