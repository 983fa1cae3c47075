/** Opens the info panel of a history bar entry while the mouse is over the entry. */
import { define } from '../../base/define.ts'

declare global {
  interface Status {
    /** The entry whose panel is open. */
    currentlogv?: HistoryEntry
  }
}

/** The mouse often crosses several entries. Opening must take longer than closing, so that the previous entry is closed first. */
const OPEN_DELAY_MS = 200
const CLOSE_DELAY_MS = 150

let next: { entry: HistoryEntry; timer: ReturnType<typeof setTimeout> } | undefined

const open = (entry: HistoryEntry, event: Event): void => {
  if (_status.currentlogv) return
  _status.currentlogv = entry
  ui.click.intro.call(entry, event)
}

const click = {
  logv(this: HistoryEntry, event: Event): void {
    if (!_status.currentlogv) open(this, event)
    else if (_status.currentlogv !== this) {
      clearTimeout(next?.timer)
      next = { entry: this, timer: setTimeout(() => open(this, event), OPEN_DELAY_MS) }
    }
  },
  logvleave(this: HistoryEntry): void {
    if (next?.entry === this) clearTimeout(next.timer)
    setTimeout(() => {
      if (_status.currentlogv === this) delete _status.currentlogv
    }, CLOSE_DELAY_MS)
  },
}
define(ui.click, click)

declare global {
  interface Click extends Of<typeof click> {}
}
