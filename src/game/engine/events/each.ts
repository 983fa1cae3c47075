/** What happens to one seat after another. */
import { define } from '../../base/define.ts'

const verbs = {
  /**
   * Does something to each seat in their order from this one, when all that followed from the last has happened; steps have that seat as
   * `target`. The dead are passed over. It is this seat's doing: who is asked is told its name, and when it dies nothing more happens.
   */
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
    // The history bar does not look up far enough for its entry.
    const logvid = event.logvid ?? event.getLogv()
    if (turns.length) Object.assign(game.createEvent('oneByOne', false).setContent(turns), { ...cause, logvid })
  },
}
define(lib.element.player, verbs)

declare global {
  interface Player extends Of<typeof verbs> {}
}
