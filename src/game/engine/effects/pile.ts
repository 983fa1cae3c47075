/** Putting cards onto the draw pile, and under it. */
import { define } from '../../base/define.ts'
import { reshuffle } from '../queries/pile.ts'
import { zoneIn } from '../seats/zones.ts'
import { pileLeft } from './lose.ts'

/** Brings cards into the special zone: at once, or by a loss of each seat that holds some. Whether any seat does. */
export const takeFromHolders = (cards: Card[], quiet?: 'quiet'): boolean => {
  const holders = game.players.filter((seat) => cards.some((card) => zoneIn(seat, card)))
  for (const card of cards) {
    if (card.destroyed || holders.some((seat) => zoneIn(seat, card))) continue
    ui.special.append(card.fix())
    _status.discarded?.remove(card)
  }
  for (const seat of holders) {
    const loss = seat.lose(cards, ui.special)
    if (quiet) loss.quiet()
  }
  return holders.length > 0
}

const lay = (cards: Card[], end: 'top' | 'bottom'): void => {
  const free = cards.filter((card) => !card.destroyed && get.position(card) === 's')
  // A lost card is still on its way, and would go on to the special zone.
  for (const card of free) card.fix().beItself()
  if (end === 'top') ui.cardPile.prepend(...free)
  else ui.cardPile.append(...free)
  game.broadcast((left: number) => ui.updatePile(left), pileLeft())
  ui.updatePile()
}

const piles = {
  /**
   * Puts cards on top of the draw pile or under it, the first one uppermost. Seats that hold some lose them first, and then the
   * cards are there in the next step; else at once. Showing them and the line in the log are the caller's.
   */
  putOnPile(cards: Card | Card[], end: 'top' | 'bottom' = 'top'): void {
    const laid = [cards].flat()
    const arrive = (): void => lay(laid, end)
    if (takeFromHolders(laid)) game.createEvent('putOnPile', false).setContent([arrive])._oncancel = arrive
    else arrive()
  },
  /** The top cards of the draw pile, which stay there. When it has too few, so many are discarded first, which refills it. */
  peekPile(count: number): Card[] {
    if (ui.cardPile.childElementCount < count) for (const card of get.topCards(count)) card.discard()
    return Array.from(ui.cardPile.children).slice(0, count) as unknown as Card[]
  },
  /** Shuffles both piles into one. It counts as a shuffle, but ends no game. */
  shufflePiles(): void {
    if (_status.maxShuffle) _status.maxShuffle--
    reshuffle()
    ui.cardPile.append(...Array.from(ui.cardPile.children).randomSort())
    ui.updatePile()
  },
}
define(game, piles)

declare global {
  interface Game extends Of<typeof piles> {}
}
