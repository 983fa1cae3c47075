/** Calling on a group: its seats are asked in turn to play a card for this one, until one of them does. */
import { define } from '../../base/define.ts'
import { begin } from '../../base/arguments.ts'

declare global {
  interface GameEvent {
    /** The group whose seats are called on, the seat that is asked, and which ones are passed over. */
    group?: string
    called?: Player
    skips?: (seat: Player) => boolean
    /** Tests the card that is asked for. */
    wanted?: CardFilter | ((card: CardLike, player: Player) => unknown)
  }
}

const builders = {
  /** The group, the card, and the question. Whatever is `set` on the call reaches every question; its result is the first answer. */
  callGroup(this: Player, group: string, wanted: GameEvent['wanted'], prompt: string): GameEvent {
    return Object.assign(begin(this, 'callGroup', false), { group, wanted, prompt }).set('source', this)
  },
}

const steps: Record<string, Steps> = {
  callGroup: [
    ({ event, player }) => {
      const seat = (event.called = (event.called ?? player).next)
      if (seat === player) {
        event.result = { bool: false }
        event.finish()
      } else if (seat.group !== event.group || event.skips?.(seat)) event.redo()
      else seat.chooseToRespond(event.wanted, event.prompt).set(event._set)
    },
    ({ event, result }) => {
      if (!result.bool) return event.goto(0)
      event.called!.addExpose(0.3)
      event.result = result
    },
  ],
}
define(lib.element.player, builders)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof builders> {}
}
