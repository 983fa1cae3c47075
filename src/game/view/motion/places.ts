/** Computes where cards move to. Seat positions are CSS variables, so no layout has to be read. */
import { define } from '../../base/define.ts'
import { toArenaPosition } from '../input/pointer.ts'

/** Half the size of a card, in pixels. */
const HALF_CARD_PX = 52

/** Returns the transform for a point relative to the middle of the table. */
export const transformFromCentre = (x: number, y: number): string =>
  `translate(calc(50cqw + ${x - HALF_CARD_PX}px), calc(50cqh + ${y - HALF_CARD_PX}px))`

/** Returns the middle of a seat as CSS lengths from the top left corner of the table. */
export const getSeatMiddle = (seat: Player): string[] => {
  const { position } = seat.dataset
  if (!game.chess) return [`var(--x${position})`, `var(--y${position})`]
  // On a board, no CSS variables contain the positions of seats.
  const { left, top, width, height } = get.area(seat)
  return toArenaPosition({ clientX: left + width / 2, clientY: top + height / 2 }).map((length) => `${length}px`)
}

/** Returns the transform for a point relative to the middle of a seat. */
export const transformFromSeat = (seat: Player, x = 0, y = 0): string => {
  const [left, top] = getSeatMiddle(seat)
  return `translate(calc(${left} + ${x - HALF_CARD_PX}px), calc(${top} + ${y - HALF_CARD_PX}px))`
}

/** Moves a card on the table to a new position, with a transition. */
export const moveCardTo = (card: Card, place: string): void => {
  card.style.setProperty('--to', place)
}

/** Puts a card on the table and moves it from one position to another. */
export const throwCard = (card: Card, from: string, to: string): Card => {
  card.style.setProperty('--from', from)
  moveCardTo(card, to)
  ui.arena.appendChild(card)
  return card
}

/** Copies the card for an animation, or creates a card back. */
export const copyCard = (card: Card | undefined, linked = false): Card =>
  card ? card.copy('thrown', linked) : (ui.create.div('.card.thrown') as unknown as Card)

define(get, { middleOf: getSeatMiddle })
declare global {
  interface Get {
    middleOf: typeof getSeatMiddle
  }
}
