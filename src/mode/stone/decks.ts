/** A leader's deck: thirty cards of a career, stored or made by chance, and filled again when it runs short. */
import { createBadge } from './careers.ts'

export interface Deck {
  career: Career
  deck: string[]
}
declare global {
  interface Player extends Omit<typeof methods, 'getDeckCards'> {
    /** The name of a leader's deck, and what is left of it. */
    deck?: string
    deckCards?: Card[]
  }
  interface Get {
    deck(leader: Player, name: string): void
  }
}

export const DECK_SIZE = 30
/** The name of a random deck; with ":" and a career, one of that career. */
export const RANDOM = 'random'
const REFILLS = 5

export const isReserved = (name: string): boolean => name === RANDOM || name.startsWith(RANDOM + ':')

/** Decks also come with imported settings: what is no deck is passed over, and so are cards that do not exist. */
export const storedDecks = (): [string, Deck][] =>
  Object.entries<Deck>(lib.storage.deckList ?? {})
    .filter(([, entry]) => lib.careerList.includes(entry?.career) && Array.isArray(entry.deck))
    .map(([name, { career, deck }]) => [name, { career, deck: deck.filter(lib.duelVariant.fitsDeck) }])

export const playableDecks = (): [string, Deck][] =>
  storedDecks().filter(([name, { deck }]) => deck.length === DECK_SIZE && !isReserved(name))

export const createDeckItem = (label: string, career: Career, parent: Element): HTMLDivElement => {
  const item = ui.create.div('.deckitem', parent)
  createBadge(career, item)
  ui.create.div('.label', item).textContent = label
  if (label !== get.translation(career)) ui.create.div('.hint', item).textContent = get.translation(career)
  return item
}

const randomDeck = (career: Career): Deck => {
  const [minions, spells] = [lib.careerMinions[career], lib.careerSpells[career]]
  const deck = [
    ...[minions, minions, lib.minions].flatMap((list) => list.randomGets(6)),
    ...[lib.spells, spells, spells].flatMap((list) => list.randomGets(4)),
  ]
  return { career, deck }
}

/** A replay shows the badge by the `video` of this rule skill. */
export const recordCareer = (leader: Player): void => game.addVideo('skill', leader, ['_actcount', leader.career])

const fill = (leader: Player, name: string): void => {
  if (name === RANDOM) name += ':' + lib.careerList.randomGet()
  // Another tab may have changed the stored decks since the game began.
  const stored = isReserved(name) ? undefined : new Map(storedDecks()).get(name)
  const named = lib.careerList.find((each) => name === `${RANDOM}:${each}`)
  const { career, deck } = stored ?? randomDeck(leader.career ?? named ?? lib.careerList.randomGet())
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
  /** Takes random cards out of the deck. A minion has none, and takes them from the pile. */
  getDeckCards(this: Player, count = 1): Card[] {
    const { deckCards } = this
    if (!deckCards) return get.topCards(count)
    for (let left = REFILLS; left && deckCards.length < count; left--) get.deck(this, this.deck!)
    const cards = deckCards.randomGets(count)
    deckCards.removeArray(cards)
    return cards
  },
  /** The same into the hand. With `log` they are there at once, and only `true` tells of it. */
  drawDeck(this: Player, count = 1, log?: boolean): Card[] {
    const cards = this.getDeckCards!(count)
    if (log === undefined) this.gain(cards.slice(), 'draw')
    else this.directgain(cards.slice())
    if (log !== false) game.log(this, `从牌库中获得了${get.cnNumber(cards.length)}张牌`)
    return cards
  },
  /** Shuffles new cards of these names into the deck, and answers them. */
  addToDeck(this: Player, ...names: string[]): Card[] {
    const cards = this.deckCards ? names.map((name) => game.createCard(name)) : []
    this.deckCards?.push(...cards)
    return cards
  },
  /** The minion cards in the deck. */
  deckMinions(this: Player): Card[] {
    return this.deckCards?.filter((card) => get.type(card) === 'stonecharacter') ?? []
  },
}

export default { element: { player: methods }, get: { deck: fill } } satisfies Partial<ModeModule>
