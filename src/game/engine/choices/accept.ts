/** A choice seen from outside: by a skill that would answer for its seat, or in a question that came up inside it. */
import { define } from '../../base/define.ts'

const methods = {
  /** Looks at something as if this choice were being asked now: its functions read what they need from the running event. */
  asAsked<T>(this: GameEvent, look: () => T): T {
    const { event } = _status
    _status.event = this
    try {
      return look()
    } finally {
      _status.event = event
    }
  },
  /** Whether it would take a card. */
  accepts(this: GameEvent, card: CardLike): boolean {
    return !this.filterCard || this.asAsked(() => !!this.filterCard(card, this.player, this))
  },
}
define(lib.element.event, methods)

declare global {
  interface GameEvent extends Of<typeof methods> {}
}
