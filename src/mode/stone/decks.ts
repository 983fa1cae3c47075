/** A leader's deck: thirty cards, saved or random. The deck is refilled when it runs out. */
import { createBadge } from './careers.ts'

export interface Deck {
  career: Career
  deck: string[]
}
declare global {
  interface Player extends Omit<typeof methods, 'getDeckCards'> {
    /** The name of the deck, and its remaining cards. */
    deck?: string
    deckCards?: Card[]
  }
  interface Get {
    deck(leader: Player, name: string): void
  }
}

export const DECK_SIZE = 30
/** The name of a random deck, optionally with a career: 'random:mage'. */
export const RANDOM = 'random'
const MAX_REFILLS = 5

export const isReserved = (name: string): boolean => name === RANDOM || name.startsWith(RANDOM + ':')

/** Imported settings may contain anything, so invalid decks and unknown cards are skipped. */
export const listStoredDecks = (): [string, Deck][] =>
  Object.entries<Deck>(lib.storage.deckList ?? {})
    .filter(([, entry]) => lib.careerList.includes(entry?.career) && Array.isArray(entry.deck))
    .map(([name, { career, deck }]) => [name, { career, deck: deck.filter(lib.duelVariant.fitsDeck) }])

export const listPlayableDecks = (): [string, Deck][] =>
  listStoredDecks().filter(([name, { deck }]) => deck.length === DECK_SIZE && !isReserved(name))

export const createDeckItem = (label: string, career: Career, parent: Element): HTMLDivElement => {
  const item = ui.create.div('.deckitem', parent)
  createBadge(career, item)
  ui.create.div('.label', item).textContent = label
  if (label !== get.translation(career)) ui.create.div('.hint', item).textContent = get.translation(career)
  return item
}

const createRandomDeck = (career: Career): Deck => {
  const [minions, spells] = [lib.careerMinions[career], lib.careerSpells[career]]
  const deck = [
    ...[minions, minions, lib.minions].flatMap((list) => list.randomGets(6)),
    ...[lib.spells, spells, spells].flatMap((list) => list.randomGets(4)),
  ]
  return { career, deck }
}

/** Records a leader's career. In replays, the `video` function of the skill `_actcount` shows it. */
export const recordCareer = (leader: Player): void => game.addVideo('skill', leader, ['_actcount', leader.career])

const fillDeck = (leader: Player, name: string): void => {
  if (name === RANDOM) name += ':' + lib.careerList.randomGet()
  // Another tab may have changed the saved decks since the game started.
  const stored = isReserved(name) ? undefined : new Map(listStoredDecks()).get(name)
  const namedCareer = lib.careerList.find((each) => name === `${RANDOM}:${each}`)
  const { career, deck } = stored ?? createRandomDeck(namedCareer ?? leader.career ?? lib.careerList.randomGet())
  Object.assign(leader, { deck: name, career })
  leader.showCareer(career)
  ;(leader.deckCards ??= []).push(...deck.sort().map((id) => game.createCard(id)))
}

const methods = {
  showCareer(this: Player, career: Career): void {
    if (this.node.career) return
    this.node.career = createBadge(career, this)
    lib.duelVariant.explain(this.node.career, true)
  },
  /** Removes random cards from the deck and returns them. Minions have no deck and use the pile instead. */
  getDeckCards(this: Player, count = 1): Card[] {
    const { deckCards } = this
    if (!deckCards) return get.topCards(count)
    for (let left = MAX_REFILLS; left && deckCards.length < count; left--) get.deck(this, this.deck!)
    const cards = deckCards.randomGets(count)
    deckCards.removeArray(cards)
    return cards
  },
  /** Draws cards from the deck. If `log` is set, there is no animation. If it is false, there is no log line either. */
  drawDeck(this: Player, count = 1, log?: boolean): Card[] {
    const cards = this.getDeckCards!(count)
    if (log === undefined) this.gain(cards.slice(), 'draw')
    else this.directgain(cards.slice())
    if (log !== false) game.log(this, `从牌库中获得了${get.cnNumber(cards.length)}张牌`)
    return cards
  },
  /** Adds new cards with these names to the deck and returns them. */
  addToDeck(this: Player, ...names: string[]): Card[] {
    const cards = this.deckCards ? names.map((name) => game.createCard(name)) : []
    this.deckCards?.push(...cards)
    return cards
  },
  deckMinions(this: Player): Card[] {
    return this.deckCards?.filter((card) => get.type(card) === 'stonecharacter') ?? []
  },
}

export default { element: { player: methods }, get: { deck: fillDeck } } satisfies Partial<ModeModule>
