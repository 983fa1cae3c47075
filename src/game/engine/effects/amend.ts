/** Changes to a running use: more targets, or a use that does not count. */
import { define } from '../../base/define.ts'

const decrementCount = (counts: Record<string, number> | undefined, key: string): void => {
  if (counts && counts[key] > 0) counts[key]--
}

/** Methods of the `useCard` event, and of the card's event for each target. Both share one array of targets. */
const targets = {
  /** Returns the seats that could be added as targets, at any distance unless `range` is "inRange". */
  otherTargets(this: GameEvent, range?: 'inRange'): Player[] {
    const { card, player, targets } = this
    const isLegal = range ? lib.filter.filterTarget2 : lib.filter.targetEnabled2
    return game.filterPlayer((seat) => !targets.includes(seat) && isLegal(card, player, seat))
  },
  /** Adds targets. Before the first target is hit, all are sorted by seat; targets added later come last. */
  addTargets(this: GameEvent, seats: Player | Player[]): void {
    this.targets.addArray([seats].flat())
  },
}

const refunds = {
  /** Makes one use of this card not count towards the limit of this turn. */
  refundCard(this: Player, name: string): void {
    decrementCount(this.getStat('card'), name)
  },
  /** Makes one use of this skill not count towards the limit of this turn: an active skill, or a triggered one with `usable`. */
  refundSkill(this: Player, skill: string): void {
    decrementCount(this.getStat('skill'), skill)
    decrementCount(this.storage.counttrigger, skill)
  },
}
define(lib.element.event, targets)
define(lib.element.player, refunds)

declare global {
  interface GameEvent extends Of<typeof targets> {}
  interface Player extends Of<typeof refunds> {}
}
