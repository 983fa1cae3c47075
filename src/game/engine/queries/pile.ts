/** Takes cards from the pile, and searches the pile. */
import { define } from '../../base/define.ts'

declare global {
  interface Status {
    /** The arguments for `ui.create.cards()`, until the draw pile is created. */
    waitingForCards?: any[]
    /** How many more times the discard pile can be shuffled before the game ends. */
    maxShuffle?: number
    /** Returns the result of the game when `maxShuffle` has run out. */
    maxShuffleCheck?: () => any
    /** The game has ended because there are no cards left to draw. */
    outOfCards?: boolean
    discarded?: Card[]
  }
}

const isVanishing = (card: Card): boolean => !!(lib.card[card.name]?.vanish || card.storage.vanish)

/** Shuffles the discard pile into the draw pile. */
export const shuffleDiscardPile = (): void => {
  game.shuffleNumber++
  for (const react of lib.onwash.slice()) if (game.attempt(react) === 'remove') lib.onwash.remove(react)
  if (_status.discarded) _status.discarded.length = 0
  const cards: Card[] = []
  for (const card of [...ui.discardPile.childNodes] as unknown as Card[]) {
    card.vanishtag.length = 0
    card.beItself()
    if (isVanishing(card)) ui.discardPile.removeChild(card)
    else cards.push(card)
  }
  ui.cardPile.append(...cards.randomSort())
}

type CardSearch = string | ((card: Card) => unknown)

const matchesCard = (wanted: CardSearch, card: Card): boolean => (typeof wanted === 'string' ? card.name === wanted : !!wanted(card))

const findCardIn = (zone: HTMLElement, name: CardSearch): Card | null => {
  for (let card = zone.firstChild as Card | null; card; card = card.nextSibling as Card | null) if (matchesCard(name, card)) return card
  return null
}

const queries = {
  /** Takes cards from the top of the draw pile. With `0`, returns one card instead of an array. Ends the game if no cards are left. */
  cards(count?: number): any {
    if (_status.waitingForCards) {
      ui.create.cards(..._status.waitingForCards)
      _status.waitingForCards = undefined
    }
    const single = count === 0
    const cards: Card[] = []
    const endGame = (result: any): Card[] => {
      ui.cardPile.append(...cards)
      game.over(result)
      return []
    }
    for (let left = typeof count === 'number' && count > 0 ? count : 1; left > 0; left--) {
      if (!ui.cardPile.firstChild) {
        if (_status.maxShuffle === 0) return endGame(_status.maxShuffleCheck ? _status.maxShuffleCheck() : '平局')
        if (_status.maxShuffle) _status.maxShuffle--
        shuffleDiscardPile()
      }
      if (!ui.cardPile.firstChild) {
        _status.outOfCards = true
        return endGame('平局')
      }
      cards.push(ui.cardPile.removeChild(ui.cardPile.firstChild) as unknown as Card)
    }
    ui.updatePile()
    return single ? cards[0] : cards
  },
  /** Like `cards()`, but always returns an array, which is empty for 0 and negative numbers. */
  topCards(count: number): Card[] {
    return count > 0 ? get.cards(count) : []
  },
  /**
   * Finds a card in the draw pile or the discard pile, by its name or with a test. `where`:
   * - `'cardPile'`: only searches the draw pile
   * - `'field'`: also searches equipment and judgement zones
   * - any other value: creates a card if none is found
   */
  cardPile(name: CardSearch, where?: unknown): Card | null {
    const card = findCardIn(ui.cardPile, name) ?? (where === 'cardPile' ? null : findCardIn(ui.discardPile, name))
    if (card || !where || where === 'cardPile') return card
    if (where !== 'field') return game.createCard(name)
    return game.players.flatMap((seat) => seat.getCards('ej')).find((each) => matchesCard(name, each)) ?? null
  },
  cardPile2(name: CardSearch): Card | null {
    return get.cardPile(name, 'cardPile')
  },
  /** Returns the cards that were discarded in this turn and are still in the discard pile. */
  discarded(): Card[] {
    return get.spent(_status.discarded)
  },
  /** Returns the given cards that are in the discard pile. */
  spent(cards: Card[] = []): Card[] {
    return cards.filter((card) => get.position(card) === 'd')
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
