/** Changes a running use of a card or skill: adds targets, or refunds the use. */
import { define } from '../../base/define.ts'

const decrementCount = (counts: Record<string, number> | undefined, key: string): void => {
  if (counts && counts[key] > 0) counts[key]--
}

/** Methods of the events that use a card: `useCard`, and one event for each target. */
const eventMethods = {
  /** Returns the seats that could be added as targets. With "inRange", only seats within range of the card. */
  otherTargets(this: GameEvent, range?: 'inRange'): Player[] {
    const { card, player, targets } = this
    const isLegal = range ? lib.filter.filterTarget2 : lib.filter.targetEnabled2
    return game.filterPlayer((seat) => !targets.includes(seat) && isLegal(card, player, seat))
  },
  /** Adds targets while the card is being used. */
  addTargets(this: GameEvent, seats: Player | Player[]): void {
    this.targets.addArray([seats].flat())
  },
}

const playerMethods = {
  /** Refunds one use of this card: the seat can use the card once more this turn. */
  refundCard(this: Player, name: string): void {
    decrementCount(this.getStat('card'), name)
  },
  /** Refunds one use of this skill: the seat can use the skill once more this turn. */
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
