import { define } from '../../base/define.ts'

const playerMethods = {
  /** Runs `act` for each of `seats`, in the order of play. If `act` is an array of steps, they get the seat as `target`. */
  oneByOne(this: Player, seats: Player[], act: Steps | ((seat: Player) => unknown)): void {
    const { event } = _status
    const { name, card, cards } = event
    const cause = { player: this, card, cards }
    const turns: Steps = seats
      .slice()
      .sortBySeat(this)
      .map((target) => ({ event }) => {
        if (!target.isIn()) return
        if (typeof act === 'function') act(target)
        else Object.assign(event.insert(act, { ...cause, target }), { name })
      })
    // Pass on the id of this event's entry in the history bar, because `getLogv()` only searches the nearest ancestors.
    const logvid = event.logvid ?? event.getLogv()
    if (turns.length) Object.assign(game.createEvent('oneByOne', false).setContent(turns), { ...cause, logvid })
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
