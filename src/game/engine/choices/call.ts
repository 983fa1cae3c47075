/** Asks the seats of a group one by one to play a card for another seat, until one of them does. */
import { define } from '../../base/define.ts'
import { queueEvent } from '../../base/arguments.ts'

declare global {
  interface GameEvent {
    /** The group of characters whose seats are asked to play a card. */
    group?: string
    /** The seat that is now asked to play a card for another seat. */
    called?: Player
    /** Returns true for seats that are not asked. */
    skips?: (seat: Player) => boolean
    /** The cards that the asked seats can play. */
    wanted?: CardFilter | ((card: CardLike, player: Player) => unknown)
  }
}

const playerMethods = {
  /** Asks the other seats of `group` to play a card. Settings that the caller adds with `set()` apply to each question. */
  callGroup(this: Player, group: string, wanted: GameEvent['wanted'], prompt: string): GameEvent {
    return Object.assign(queueEvent(this, 'callGroup', false), { group, wanted, prompt }).set('source', this)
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
      // A skill that made the card belongs to the seat that was asked.
      event.result = { ...result, skill: undefined }
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
