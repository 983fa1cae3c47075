/** Older forms of `getSkills`, `getCards` and `countCards`, which many extensions use. */
import { define } from '../../base/define.ts'
import { listSkills } from './owned.ts'
import { withTrickNames, toCardTest } from './zones.ts'

/** Limits an array to `count` cards. For 0, returns the first card instead of an array. */
const limitCards = (cards: Card[], count: unknown): Card[] | Card =>
  count === 0 ? cards[0] : typeof count === 'number' ? cards.slice(0, count) : cards

const selectCards = (all: Card[], filter: any, order: any, count: unknown): Card[] | Card => {
  let cards = all.slice()
  if ((filter || filter === 0) && typeof order === 'function') {
    const cardValues = new Map(all.map((card) => [card, order(card, all)]))
    cards.sort((a, b) => cardValues.get(b) - cardValues.get(a))
  }
  if (filter === 0) return cards[0]
  if (typeof filter === 'number') cards = filter > 0 ? cards.slice(0, filter) : cards
  else if (filter) cards = cards.filter(toCardTest(filter))
  const some = limitCards(cards, order)
  return Array.isArray(some) ? limitCards(some, count) : some
}

const playerMethods = {
  /** For "s", returns the skills. For a zone code such as "he", returns the cards in these zones. */
  get(this: Player, what: string, filter?: any, order?: any, count?: any): any {
    if (what === 's') return listSkills(this, filter, order, count, true)
    if (!get.is.pos(what)) return undefined
    // For example, `get('e', '1')` returns the weapon.
    if (arguments.length === 2 && what.includes('e') && typeof filter === 'string' && /[1-5]/.test(filter))
      return this.getCards(what.replace('j', '')).find((card) => get.subtype(card) === 'equip' + filter)
    const cards = this.getCards(what)
    return arguments.length === 1 ? cards : withTrickNames(cards, () => selectCards(cards, filter, order, count))
  },
  /** Returns how many cards `get()` finds. With "s" and a skill, returns whether this seat has the skill. */
  num(this: Player, what: string, filter?: any, order?: any): number | boolean | void {
    if (what === 's') {
      const [hidden, skill] = typeof filter === 'string' ? [undefined, filter] : [filter, order]
      return game.expandSkills(this.getSkills(hidden).concat(lib.skill.global)).includes(skill)
    }
    if (get.itemtype(what) !== 'position') return undefined
    const found = this.get(what, filter, order)
    return Array.isArray(found) ? found.length : found ? 1 : 0
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
