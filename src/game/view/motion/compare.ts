/** Cards whose numbers are compared: they are thrown face down, and then turned face up. */
import { define } from '../../base/define.ts'
import { shouldAnimate } from '../../base/visibility.ts'

const TURN_MS = 300
/** Distance between the middle of the table and the cards next to it. */
const GAP_PX = 10
const CARD_SIZE_PX = 104

const toCssPosition = (fromMiddle: number): string => `calc(50% ${fromMiddle < 0 ? '-' : '+'} ${Math.abs(fromMiddle)}px)`

/** Turns a card face up after a delay. */
const turnFaceUp = (card: Card, delay: number): void => {
  const animateTurn = (from: number, to: number, easing: string): void => {
    const createTurnKeyframe = (degrees: number): Keyframe => ({ rotate: `y ${degrees}deg` })
    card.animate([createTurnKeyframe(from), createTurnKeyframe(to)], { duration: TURN_MS, easing })
  }
  setTimeout(() => animateTurn(0, 90, 'ease-in'), delay)
  setTimeout(() => {
    card.classList.remove('infohidden')
    animateTurn(-90, 0, 'ease-out')
  }, delay + TURN_MS)
}

const throwFaceDown = (seat: Player, card: Card, x: number, y: number, delay: number): void => {
  if (!shouldAnimate()) return
  const copy = seat.$throwxy2(card, toCssPosition(x), toCssPosition(y))
  copy.classList.add('infohidden')
  turnFaceUp(copy, 500 + delay)
}

const comparisonAnimations = {
  $compare(this: Player, card1: Card, target: Player, card2: Card): void {
    game.broadcast((player: Player, ...call: [Card, Player, Card]) => player.$compare(...call), this, card1, target, card2)
    game.addVideo('compare', this, [get.cardInfo(card1), target.dataset.position, get.cardInfo(card2)])
    throwFaceDown(this, card1, -GAP_PX - CARD_SIZE_PX, -CARD_SIZE_PX / 2, 300)
    setTimeout(() => throwFaceDown(target, card2, GAP_PX, -CARD_SIZE_PX / 2, 200), 200)
  },
  /** Shows the card of this seat below a row with the cards of several other seats. */
  $compareMultiple(this: Player, card1: Card, targets: Player[], cards: Card[]): void {
    game.broadcast((player: Player, ...call: [Card, Player[], Card[]]) => player.$compareMultiple(...call), this, card1, targets, cards)
    const positions = targets.map((target) => target.dataset.position)
    game.addVideo('compareMultiple', this, [get.cardInfo(card1), positions, get.cardsInfo(cards)])
    throwFaceDown(this, card1, -CARD_SIZE_PX / 2, GAP_PX, 300)
    setTimeout(
      () =>
        targets.forEach((target, i) => throwFaceDown(target, cards[i], -60 * targets.length + 8 + 120 * i, -GAP_PX - CARD_SIZE_PX, 200)),
      200,
    )
  },
}
define(lib.element.player, comparisonAnimations)

declare global {
  interface Player extends Of<typeof comparisonAnimations> {}
}
