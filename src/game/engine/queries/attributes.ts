/** Returns the attributes of cards. Skills of the owner can change the suit of a card, and thereby its colour. */
import { define } from '../../base/define.ts'

const ZONE_LETTERS: Record<string, string> = { equips: 'e', judges: 'j', handcards: 'h' }

/** Returns the letter of a zone from the node that contains its cards. */
const getZoneLetter = (node: Element): string | null => {
  if (node === ui.cardPile) return 'c'
  if (node === ui.discardPile) return 'd'
  if (node === ui.special) return 's'
  for (const name in ZONE_LETTERS) if (node.classList.contains(name)) return ZONE_LETTERS[name]
  return null
}

const findCardDefinition = (item: any): CardKind | undefined => {
  if (typeof item === 'string') return lib.card[item]
  return typeof item === 'object' && item ? lib.card[item.name] : undefined
}

/** Returns the value that all cards share, or `none`. */
const getCommonValue = (cards: CardLike[], read: (card: CardLike) => string): string => {
  const first = cards.length ? read(cards[0]) : 'none'
  return cards.every((card, i) => !i || read(card) === first) ? first : 'none'
}

/** Whether a virtual card is made of real cards. 木牛流马 is a real card: the cards stored under it do not change its suit. */
const isMadeOfCards = (card: any): boolean => get.itemtype(card.cards) === 'cards' && get.itemtype(card) !== 'card'

const queries = {
  /** Returns the definition of a skill (by its id) or of a card. */
  info(item: any): any {
    if (typeof item === 'string') return lib.skill[item]
    return typeof item === 'object' && item ? lib.card[item.name] : undefined
  },
  type(item: any, method?: string): string | undefined {
    const type = findCardDefinition(item)?.type
    return type === 'delay' && method === 'trick' ? 'trick' : type
  },
  /** Returns the type of a card. Delayed tricks count as tricks. */
  type2(item: any): string | undefined {
    return get.type(item, 'trick')
  },
  subtype(item: any): string | undefined {
    return findCardDefinition(item)?.subtype
  },
  /** Returns the number of the equipment slot, or 0. */
  equiptype(item: any): number {
    const subtype = get.subtype(item)
    return subtype?.startsWith('equip') ? Number(subtype[5]) : 0
  },
  equipNum(card: any): number {
    return get.type(card) === 'equip' ? get.equiptype(card) : 0
  },
  suit(card: any): string {
    if (Array.isArray(card)) return getCommonValue(card, get.suit)
    if (isMadeOfCards(card)) return getCommonValue(card.cards, get.suit)
    const owner = get.owner(card)
    return owner ? game.checkMod(card, card.suit, 'suit', owner) : card.suit
  },
  color(card: any): string {
    if (Array.isArray(card)) return getCommonValue(card, get.color)
    if (isMadeOfCards(card)) return getCommonValue(card.cards, get.color)
    const suit = get.suit(card)
    if (suit === 'spade' || suit === 'club') return 'black'
    return suit === 'heart' || suit === 'diamond' ? 'red' : 'none'
  },
  number(card: CardLike): number {
    return card.number!
  },
  nature(card: CardLike): Nature | undefined {
    return card.nature
  },
  /**
   * Returns the zone of a card, or the zone to which it is moving: `h` hand, `e` equipment, `j` judgement zone, `c` draw pile, `d` discard pile,
   * `s` special zone. For a seat, returns its position at the table.
   */
  position(item: any): any {
    if (get.itemtype(item) === 'player') return Number.parseInt(item.dataset.position)
    const zone = item.destiny ?? item.parentNode
    return zone ? getZoneLetter(zone) : undefined
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
