/** Opens the info panel of a history bar entry while the mouse is over the entry. */
import { define } from '../../base/define.ts'

declare global {
  interface Status {
    /** The entry whose panel is open. */
    currentlogv?: HistoryEntry
  }
}

/** Delay before an entry's panel opens. Longer than CLOSE_DELAY_MS, so that the previous entry's panel closes first. */
const OPEN_DELAY_MS = 200
const CLOSE_DELAY_MS = 150

let pendingEntry: { entry: HistoryEntry; timer: ReturnType<typeof setTimeout> } | undefined

const openEntryPanel = (entry: HistoryEntry, event: Event): void => {
  if (_status.currentlogv) return
  _status.currentlogv = entry
  ui.click.intro.call(entry, event)
}

const clickHandlers = {
  logv(this: HistoryEntry, event: Event): void {
    if (!_status.currentlogv) openEntryPanel(this, event)
    else if (_status.currentlogv !== this) {
      clearTimeout(pendingEntry?.timer)
      pendingEntry = { entry: this, timer: setTimeout(() => openEntryPanel(this, event), OPEN_DELAY_MS) }
    }
  },
  logvleave(this: HistoryEntry): void {
    if (pendingEntry?.entry === this) clearTimeout(pendingEntry.timer)
    setTimeout(() => {
      if (_status.currentlogv === this) delete _status.currentlogv
    }, CLOSE_DELAY_MS)
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
