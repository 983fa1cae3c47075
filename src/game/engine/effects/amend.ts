/** Changes to a running use of a card or skill: adds targets, or makes the use not count towards limits. */
import { define } from '../../base/define.ts'

const decrementCount = (counts: Record<string, number> | undefined, key: string): void => {
  if (counts && counts[key] > 0) counts[key]--
}

/** Methods of the `useCard` event, and of the event that runs the card for each target. All these events share one array of targets. */
const eventMethods = {
  /** Returns the seats that could be added as targets, at any distance unless `range` is "inRange". */
  otherTargets(this: GameEvent, range?: 'inRange'): Player[] {
    const { card, player, targets } = this
    const isLegal = range ? lib.filter.filterTarget2 : lib.filter.targetEnabled2
    return game.filterPlayer((seat) => !targets.includes(seat) && isLegal(card, player, seat))
  },
  /** Adds targets to a running card use. If the card has already hit a target, the new ones come last. Otherwise, all are hit in seat order. */
  addTargets(this: GameEvent, seats: Player | Player[]): void {
    this.targets.addArray([seats].flat())
  },
}

const playerMethods = {
  /** Makes one use of a card not count towards its limit in this turn. */
  refundCard(this: Player, name: string): void {
    decrementCount(this.getStat('card'), name)
  },
  /**
   * Makes one use of this skill not count towards the limit of this turn. Works for active skills, and for triggered skills with `usable`.
   */
  refundSkill(this: Player, skill: string): void {
    decrementCount(this.getStat('skill'), skill)
    decrementCount(this.storage.counttrigger, skill)
  },
}
define(lib.element.event, eventMethods)
define(lib.element.player, playerMethods)

declare global {
  interface GameEvent extends Of<typeof eventMethods> {}
  interface Player extends Of<typeof playerMethods> {}
}
