/** The card zones of a seat: h hand, e equipment, j judgement. A card is in a zone while the zone's node holds it. */
import { define } from '../../base/define.ts'

type CardTest = string | CardFilter | ((card: Card) => unknown)

/** The rows of cards that a zone code names: filled for the single letters, and with each longer code that is asked for. */
const ROWS: Record<string, string[]> = { h: ['handcards1', 'handcards2'], e: ['equips'], j: ['judges'] }
const rowsOf = (code: unknown): string[] => {
  const letters = typeof code === 'string' ? code : 'h'
  return (ROWS[letters] ??= [...letters].flatMap((letter) => (letters === letter ? [] : rowsOf(letter))))
}

/** What a filter asks of a card: its name, some properties, or anything. */
export const cardTest = (filter: CardTest): ((card: Card) => unknown) =>
  typeof filter === 'string' ? (card) => card.name === filter : get.filter(filter)

/** Looks at cards while those in a judgement zone bear the name of the trick that they stand for. */
export const asTricks = <T>(cards: Card[], look: () => T): T => {
  const disguised = cards.filter((card) => card.viewAs && card.viewAs !== card.name && card.parentElement?.classList.contains('judges'))
  const names = disguised.map((card) => card.name)
  for (const card of disguised) card.name = card.viewAs!
  try {
    return look()
  } finally {
    disguised.forEach((card, i) => (card.name = names[i]))
  }
}

/** Not on its way out of its zone. Only what has a timer can be, and to ask for a class takes much longer. */
export const stays = (card: Card): boolean => card.timeout === undefined || !card.classList.contains('removing')

/** The zone of a seat in which a card lies. */
export const zoneIn = ({ node }: Player, card: Card): 'h' | 'e' | 'j' | null => {
  const row = stays(card) ? card.parentNode : null
  if (!row) return null
  if (row === node.handcards1 || row === node.handcards2) return 'h'
  return row === node.equips ? 'e' : row === node.judges ? 'j' : null
}

const zones = {
  /** The cards in some zones, "h" when none are named. A filter sees a delayed trick under the name that it stands for. */
  getCards(this: Player, position?: unknown, filter?: CardTest | null): Card[] {
    const rows = rowsOf(position)
    const hasTricks = !!filter && rows.includes('judges')
    const test = filter && !hasTricks ? cardTest(filter) : undefined
    const cards: Card[] = []
    for (const row of rows)
      for (let card = this.node[row].firstChild as Card | null; card; card = card.nextSibling as Card | null)
        if (stays(card) && (!test || test(card))) cards.push(card)
    return hasTricks && cards.length ? asTricks(cards, () => cards.filter(cardTest(filter))) : cards
  },
  countCards(this: Player, position?: unknown, filter?: CardTest | null): number {
    const rows = rowsOf(position)
    if (filter && rows.includes('judges')) return this.getCards(position, filter).length
    const test = filter ? cardTest(filter) : undefined
    let count = 0
    for (const row of rows)
      for (let card = this.node[row].firstChild as Card | null; card; card = card.nextSibling as Card | null)
        if (stays(card) && (!test || test(card))) count++
    return count
  },
  /** The cards that another seat may discard: skills may shelter some. */
  getDiscardableCards(this: Player, player: Player, position?: unknown, filter?: CardTest | null): Card[] {
    return this.getCards(position, filter).filter((card) => lib.filter.canBeDiscarded(card, player, this))
  },
  countDiscardableCards(this: Player, player: Player, position?: unknown, filter?: CardTest | null): number {
    return this.getDiscardableCards(player, position, filter).length
  },
  /** The cards that another seat may take. */
  getGainableCards(this: Player, player: Player, position?: unknown, filter?: CardTest | null): Card[] {
    return this.getCards(position, filter).filter((card) => lib.filter.canBeGained(card, player, this))
  },
  countGainableCards(this: Player, player: Player, position?: unknown, filter?: CardTest | null): number {
    return this.getGainableCards(player, position, filter).length
  },
}

/** The nearest seat in one direction that counts for distances. */
const neighbour = (seat: Player, direction: 'next' | 'previous'): Player | undefined => {
  if (seat.hasSkill('undist')) return undefined
  let other = seat[direction]
  for (let left = game.players.length - 1; left > 0; left--, other = other[direction]) if (!other.hasSkill('undist')) return other
  return undefined
}

const neighbours = {
  /** The seats right beside this one, the next one first: horses and skills do not count. */
  getNeighbours(this: Player): Player[] {
    return game.filterPlayer((seat) => seat !== this && get.distance(this, seat, 'pure') === 1).sortBySeat(this)
  },
  getNext(this: Player): Player | undefined {
    return neighbour(this, 'next')
  },
  getPrevious(this: Player): Player | undefined {
    return neighbour(this, 'previous')
  },
}
define(lib.element.player, zones)
define(lib.element.player, neighbours)

declare global {
  interface Player extends Of<typeof zones>, Of<typeof neighbours> {}
}
