/** Limits for the cards of a seat: possible targets, uses per turn, and hand size. */
import { define } from '../../base/define.ts'

const playerMethods = {
  /**
   * Returns whether this seat can use the card on the target.
   * - `distance`: false ignores the range.
   * - `includecard`: true also checks the limit per turn, and false checks only the target.
   */
  canUse(this: Player, card: CardLike | string, target: Player, distance?: boolean, includecard?: boolean): boolean {
    if (typeof card === 'string') card = { name: card }
    const { multicheck } = lib.card[card.name]
    if (multicheck && !multicheck(card, this)) return false
    if (includecard !== false && !lib.filter.cardEnabled(card, this)) return false
    if (includecard && !lib.filter.cardUsable(card, this)) return false
    return distance === false ? lib.filter.targetEnabled(card, this, target) : lib.filter.filterTarget(card, this, target)
  },
  hasUseTarget(this: Player, card: CardLike | string, distance?: boolean, includecard?: boolean): boolean {
    return game.hasPlayer((target) => this.canUse(card, target, distance, includecard))
  },
  /** Returns how often this seat can still use this card. With `pure`, returns the limit per turn. */
  getCardUsable(this: Player, card: CardLike | string, pure?: boolean): number {
    const used: CardLike = get.autoViewAs(typeof card === 'string' ? { name: card } : card)
    const { usable } = lib.card[used.name]
    const limit = game.checkMod<unknown>(used, this, typeof usable === 'function' ? usable(used, this) : usable, 'cardUsable', this)
    if (typeof limit !== 'number') return Infinity
    return pure || _status.currentPhase !== this ? limit : limit - this.countUsed(used)
  },
  getHandcardLimit(this: Player): number {
    return Math.max(0, game.checkMod(this, this.hp, 'maxHandcard', this))
  },
  /** Returns how many cards this seat would have to discard with `num` more cards in hand. */
  needsToDiscard(this: Player, num?: number): number {
    const isIgnoredByHandLimit = (card: Card): boolean => game.checkMod<unknown>(card, this, false, 'ignoredHandcard', this) === true
    const countedCards = this.getCards('h').filter((card) => !isIgnoredByHandLimit(card)).length
    return Math.max(0, countedCards + (typeof num === 'number' ? num : 0) - this.getHandcardLimit())
  },
  /** Returns the statistics of this seat since its last turn began. With `key`, returns only this field. */
  getStat(this: Player, key?: string): any {
    const stat = this.stat.at(-1)!
    return key ? stat[key] : stat
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
