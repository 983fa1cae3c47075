/** The card zones of a seat: h hand, e equipment, j judgement. A card is in a zone while its node is in the zone's node. */
import { define } from '../../base/define.ts'

type CardTest = string | CardFilter | ((card: Card) => unknown)

/** The parts of a seat that a zone code names. Longer codes are cached when they are first used. */
const ROWS: Record<string, string[]> = { h: ['handcards1', 'handcards2'], e: ['equips'], j: ['judges'] }
const rowsOf = (code: unknown): string[] => {
  const letters = typeof code === 'string' ? code : 'h'
  return (ROWS[letters] ??= [...letters].flatMap((letter) => (letters === letter ? [] : rowsOf(letter))))
}

/** Returns the test for a filter: a card's name, some properties, or a function. */
export const cardTest = (filter: CardTest): ((card: Card) => unknown) =>
  typeof filter === 'string' ? (card) => card.name === filter : get.filter(filter)

/** Calls `look` while cards in a judgement zone have the names of the tricks that they stand for. */
export const withTrickNames = <T>(cards: Card[], look: () => T): T => {
  const disguised = cards.filter((card) => card.viewAs && card.viewAs !== card.name && card.parentElement?.classList.contains('judges'))
  const names = disguised.map((card) => card.name)
  for (const card of disguised) card.name = card.viewAs!
  try {
    return look()
  } finally {
    disguised.forEach((card, i) => (card.name = names[i]))
  }
}

/** Returns false while a card leaves its zone. Only cards with a timer can, and checking that first is much faster. */
export const isInZone = (card: Card): boolean => card.timeout === undefined || !card.classList.contains('removing')

/** Returns the zone of a seat in which a card lies. */
export const zoneIn = ({ node }: Player, card: Card): 'h' | 'e' | 'j' | null => {
  const row = isInZone(card) ? card.parentNode : null
  if (!row) return null
  if (row === node.handcards1 || row === node.handcards2) return 'h'
  return row === node.equips ? 'e' : row === node.judges ? 'j' : null
}

const zones = {
  /** Returns the cards in some zones, by default "h". A filter sees a delayed trick under the name that it stands for. */
  getCards(this: Player, position?: unknown, filter?: CardTest | null): Card[] {
    const rows = rowsOf(position)
    const hasTricks = !!filter && rows.includes('judges')
    const test = filter && !hasTricks ? cardTest(filter) : undefined
    const cards: Card[] = []
    for (const row of rows)
      for (let card = this.node[row].firstChild as Card | null; card; card = card.nextSibling as Card | null)
        if (isInZone(card) && (!test || test(card))) cards.push(card)
    return hasTricks && cards.length ? withTrickNames(cards, () => cards.filter(cardTest(filter))) : cards
  },
  countCards(this: Player, position?: unknown, filter?: CardTest | null): number {
    const rows = rowsOf(position)
    if (filter && rows.includes('judges')) return this.getCards(position, filter).length
    const test = filter ? cardTest(filter) : undefined
    let count = 0
    for (const row of rows)
      for (let card = this.node[row].firstChild as Card | null; card; card = card.nextSibling as Card | null)
        if (isInZone(card) && (!test || test(card))) count++
    return count
  },
  /** Returns the cards that `player` may discard. Skills can protect some. */
  getDiscardableCards(this: Player, player: Player, position?: unknown, filter?: CardTest | null): Card[] {
    return this.getCards(position, filter).filter((card) => lib.filter.canBeDiscarded(card, player, this))
  },
  countDiscardableCards(this: Player, player: Player, position?: unknown, filter?: CardTest | null): number {
    return this.getDiscardableCards(player, position, filter).length
  },
  /** Returns the cards that `player` may take. */
  getGainableCards(this: Player, player: Player, position?: unknown, filter?: CardTest | null): Card[] {
    return this.getCards(position, filter).filter((card) => lib.filter.canBeGained(card, player, this))
  },
  countGainableCards(this: Player, player: Player, position?: unknown, filter?: CardTest | null): number {
    return this.getGainableCards(player, position, filter).length
  },
}

/** Returns the nearest seat in one direction that counts for distances. */
const findNeighbour = (seat: Player, direction: 'next' | 'previous'): Player | undefined => {
  if (seat.hasSkill('undist')) return undefined
  let other = seat[direction]
  for (let left = game.players.length - 1; left > 0; left--, other = other[direction]) if (!other.hasSkill('undist')) return other
  return undefined
}

const neighbours = {
  /** Returns the seats next to this seat, in turn order. Horses and skills do not count. */
  getNeighbours(this: Player): Player[] {
    return game.filterPlayer((seat) => seat !== this && get.distance(this, seat, 'pure') === 1).sortBySeat(this)
  },
  getNext(this: Player): Player | undefined {
    return findNeighbour(this, 'next')
  },
  getPrevious(this: Player): Player | undefined {
    return findNeighbour(this, 'previous')
  },
}
define(lib.element.player, zones)
define(lib.element.player, neighbours)

declare global {
  interface Player extends Of<typeof zones>, Of<typeof neighbours> {}
}
