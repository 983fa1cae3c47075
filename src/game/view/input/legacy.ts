/** Functions that only extensions use. */
import { define } from '../../base/define.ts'

const queries = {
  /** Returns a date in milliseconds. */
  getUTC: (time: Date | number | string): number => new Date(time).getTime(),
}

const clickHandlers = {
  /** Runs when a touch begins on a seat. Extensions can replace it. */
  playertouchstart(this: Player, _event: TouchEvent): void {},
  /** A `mouseleave` handler for nodes on which an extension has set `_poppedalready`. Clears this flag. */
  hoverpopped_leave(this: HTMLElement & { _poppedalready?: boolean }): void {
    delete this._poppedalready
  },
}
define(lib, queries)
define(ui.click, clickHandlers)

declare global {
  interface Lib extends Of<typeof queries> {}
  interface Click extends Of<typeof clickHandlers> {}
}
