/** The entries of the history bar tell about themselves while the mouse is on them. */
import { define } from '../../base/define.ts'

declare global {
  interface Status {
    /** The entry whose panel is open. */
    currentlogv?: HistoryEntry
  }
}

/** The mouse passes over entries on its way: the next one waits until the last one is forgotten. */
const SWITCH = 200
const FORGET = 150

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
      next = { entry: this, timer: setTimeout(() => open(this, event), SWITCH) }
    }
  },
  logvleave(this: HistoryEntry): void {
    if (next?.entry === this) clearTimeout(next.timer)
    setTimeout(() => {
      if (_status.currentlogv === this) delete _status.currentlogv
    }, FORGET)
  },
}
define(ui.click, click)

declare global {
  interface Click extends Of<typeof click> {}
}
