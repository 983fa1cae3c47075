/** Amending a use: more targets while it runs, and a count that is taken back. */
import { define } from '../../base/define.ts'

const takeBack = (counts: Record<string, number> | undefined, key: string): void => {
  if (counts && counts[key] > 0) counts[key]--
}

/** These work on the `useCard` event and on the card's event for one target, which share their list. */
const targets = {
  /** The seats that could be targets of this use too. Its range does not matter, unless that is asked for. */
  otherTargets(this: GameEvent, range?: 'inRange'): Player[] {
    const { card, player, targets } = this
    const isLegal = range ? lib.filter.filterTarget2 : lib.filter.targetEnabled2
    return game.filterPlayer((seat) => !targets.includes(seat) && isLegal(card, player, seat))
  },
  /** Before the first target is hit all are put into seat order; later the new ones come last. */
  addTargets(this: GameEvent, seats: Player | Player[]): void {
    this.targets.addArray([seats].flat())
  },
}

const refunds = {
  /** One use of a card of that name does not count in this turn. */
  refundCard(this: Player, name: string): void {
    takeBack(this.getStat('card'), name)
  },
  /** One use of an active skill, or of a triggered one with `usable`, does not count in this turn. */
  refundSkill(this: Player, skill: string): void {
    takeBack(this.getStat('skill'), skill)
    takeBack(this.storage.counttrigger, skill)
  },
}
define(lib.element.event, targets)
define(lib.element.player, refunds)

declare global {
  interface GameEvent extends Of<typeof targets> {}
  interface Player extends Of<typeof refunds> {}
}
