/** Checks whether a choice accepts a card, while another event is running. */
import { define } from '../../base/define.ts'

const eventMethods = {
  /** Calls `run` as if this choice were the running event, because the filters of choices read `_status.event`. */
  asAsked<T>(this: GameEvent, run: () => T): T {
    const { event } = _status
    _status.event = this
    try {
      return run()
    } finally {
      _status.event = event
    }
  },
  accepts(this: GameEvent, card: CardLike): boolean {
    return !this.filterCard || this.asAsked(() => !!this.filterCard(card, this.player, this) && lib.filter.cardPermitted(card))
  },
}
define(lib.element.event, eventMethods)

declare global {
  interface GameEvent extends Of<typeof eventMethods> {}
}
