/** The card zones of a seat: h hand, e equipment, j judgement. A card is in a zone if its node is a child of the zone's node. */
import { define } from '../../base/define.ts'

type CardTest = string | CardFilter | ((card: Card) => unknown)

/** The nodes of a seat for each zone code. Codes with several letters are added when they are first used. */
const ZONE_ROWS: Record<string, string[]> = { h: ['handcards1', 'handcards2'], e: ['equips'], j: ['judges'] }
const getZoneRows = (code: unknown): string[] => {
  const letters = typeof code === 'string' ? code : 'h'
  return (ZONE_ROWS[letters] ??= [...letters].flatMap((letter) => (letters === letter ? [] : getZoneRows(letter))))
}

/** Turns a filter into a function. A filter can be a card's name, an object with properties, or a function. */
export const toCardTest = (filter: CardTest): ((card: Card) => unknown) =>
  typeof filter === 'string' ? (card) => card.name === filter : get.filter(filter)

/** Calls `callback`. Meanwhile, cards that are used as delayed tricks have the names of these tricks. */
export const withTrickNames = <T>(cards: Card[], callback: () => T): T => {
  const cardsUsedAsTricks = cards.filter(
    (card) => card.viewAs && card.viewAs !== card.name && card.parentElement?.classList.contains('judges'),
  )
  const names = cardsUsedAsTricks.map((card) => card.name)
  for (const card of cardsUsedAsTricks) card.name = card.viewAs!
  try {
    return callback()
  } finally {
    cardsUsedAsTricks.forEach((card, i) => (card.name = names[i]))
  }
}

/** Returns false while a card is leaving its zone. Such a card always has a `timeout`, which is faster to check than its class. */
export const isInZone = (card: Card): boolean => card.timeout === undefined || !card.classList.contains('removing')

/** Returns the zone of a seat in which a card lies. */
export const findZone = ({ node }: Player, card: Card): 'h' | 'e' | 'j' | null => {
  const row = isInZone(card) ? card.parentNode : null
  if (!row) return null
  if (row === node.handcards1 || row === node.handcards2) return 'h'
  return row === node.equips ? 'e' : row === node.judges ? 'j' : null
}

const zoneMethods = {
  /** Returns the cards in these zones, by default the hand. */
  getCards(this: Player, position?: unknown, filter?: CardTest | null): Card[] {
    const rows = getZoneRows(position)
    const hasTricks = !!filter && rows.includes('judges')
    const test = filter && !hasTricks ? toCardTest(filter) : undefined
    const cards: Card[] = []
    for (const row of rows)
      for (let card = this.node[row].firstChild as Card | null; card; card = card.nextSibling as Card | null)
        if (isInZone(card) && (!test || test(card))) cards.push(card)
    return hasTricks && cards.length ? withTrickNames(cards, () => cards.filter(toCardTest(filter))) : cards
  },
  countCards(this: Player, position?: unknown, filter?: CardTest | null): number {
    const rows = getZoneRows(position)
    if (filter && rows.includes('judges')) return this.getCards(position, filter).length
    const test = filter ? toCardTest(filter) : undefined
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

/** Returns the nearest seat in this direction. Skips seats that do not count for distances. */
const findNeighbour = (seat: Player, direction: 'next' | 'previous'): Player | undefined => {
  if (seat.hasSkill('undist')) return undefined
  let other = seat[direction]
  for (let left = game.players.length - 1; left > 0; left--, other = other[direction]) if (!other.hasSkill('undist')) return other
  return undefined
}

const neighbourMethods = {
  /** Returns the seats next to this seat, regardless of horses and skills that change distances. */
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
define(lib.element.player, zoneMethods)
define(lib.element.player, neighbourMethods)

declare global {
  interface Player extends Of<typeof zoneMethods>, Of<typeof neighbourMethods> {}
}
