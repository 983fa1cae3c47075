/** Puts cards on top of the draw pile, or at the bottom. */
import { define } from '../../base/define.ts'
import { shuffleDiscardPile } from '../queries/pile.ts'
import { findZone } from '../seats/zones.ts'
import { countPileForGuests } from './lose.ts'

/** Moves cards to the special zone. Returns whether some of them arrive later, because a seat must lose them first. */
export const takeFromHolders = (cards: Card[], quiet?: 'quiet'): boolean => {
  const holders = game.players.filter((seat) => cards.some((card) => findZone(seat, card)))
  for (const card of cards) {
    if (card.destroyed || holders.some((seat) => findZone(seat, card))) continue
    ui.special.append(card.fix())
    _status.discarded?.remove(card)
  }
  for (const seat of holders) {
    const loss = seat.lose(cards, ui.special)
    if (quiet) loss.quiet()
  }
  return holders.length > 0
}

const moveToPile = (cards: Card[], end: 'top' | 'bottom'): void => {
  const unheldCards = cards.filter((card) => !card.destroyed && get.position(card) === 's')
  // `fix()` cancels a pending move to the special zone.
  for (const card of unheldCards) card.fix().beItself()
  if (end === 'top') ui.cardPile.prepend(...unheldCards)
  else ui.cardPile.append(...unheldCards)
  game.broadcast((left: number) => ui.updatePile(left), countPileForGuests())
  ui.updatePile()
}

const gameMethods = {
  /**
   * Puts cards on top of the draw pile or under it. The first card is the uppermost one. If a seat holds one of the cards, the pile only
   * changes after the current step. The caller must show the cards and write the log.
   */
  putOnPile(cards: Card | Card[], end: 'top' | 'bottom' = 'top'): void {
    const newCards = [cards].flat()
    const moveCards = (): void => moveToPile(newCards, end)
    if (takeFromHolders(newCards)) game.createEvent('putOnPile', false).setContent([moveCards])._oncancel = moveCards
    else moveCards()
  },
  /** Returns the top cards of the draw pile without taking them. If the pile is too small, first discards cards to force a reshuffle. */
  peekPile(count: number): Card[] {
    if (ui.cardPile.childElementCount < count) for (const card of get.topCards(count)) card.discard()
    return Array.from(ui.cardPile.children).slice(0, count) as unknown as Card[]
  },
  /** Shuffles the discard pile and the draw pile together. Counts towards the limit on reshuffles. */
  shufflePiles(): void {
    if (_status.maxShuffle) _status.maxShuffle--
    shuffleDiscardPile()
    ui.cardPile.append(...Array.from(ui.cardPile.children).randomSort())
    ui.updatePile()
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
