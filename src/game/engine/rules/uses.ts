/** Returns what a seat can do with its cards: on which targets and how often it can use them, and how many it can keep. */
import { define } from '../../base/define.ts'

const playerMethods = {
  /**
   * Returns whether this seat can use the card on the target. If `distance` is false, the range is ignored. If
   * `includecard` is true, the limit per turn is also checked; if false, only the target is checked.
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
  /** Returns the statistics of this seat since its last turn began, or one field of them. */
  getStat(this: Player, key?: string): any {
    const stat = this.stat.at(-1)!
    return key ? stat[key] : stat
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
