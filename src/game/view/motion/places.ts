/** Where cards fly to. The style sheet knows where everybody sits, so no layout has to be read. */
import { define } from '../../base/define.ts'
import { onArena } from '../input/pointer.ts'

/** Half a card. */
const HALF = 52

/** So far from the middle of the table. */
export const fromCentre = (x: number, y: number): string => `translate(calc(50cqw + ${x - HALF}px), calc(50cqh + ${y - HALF}px))`

/** The middle of a seat, as lengths from the left and the top of the table. On a board, units stand anywhere. */
export const middleOf = (seat: Player): string[] => {
  const { position } = seat.dataset
  if (!game.chess) return [`var(--x${position})`, `var(--y${position})`]
  const { left, top, width, height } = get.area(seat)
  return onArena({ clientX: left + width / 2, clientY: top + height / 2 }).map((length) => `${length}px`)
}

/** Over a seat, or so far from its middle. */
export const overSeat = (seat: Player, x = 0, y = 0): string => {
  const [left, top] = middleOf(seat)
  return `translate(calc(${left} + ${x - HALF}px), calc(${top} + ${y - HALF}px))`
}

/** Sends a card on the table to a place: it glides there. */
export const sendTo = (card: Card, place: string): void => {
  card.style.setProperty('--to', place)
}

/** Puts a card on the table and lets it fly from one place to another. */
export const launch = (card: Card, from: string, to: string): Card => {
  card.style.setProperty('--from', from)
  sendTo(card, to)
  ui.arena.appendChild(card)
  return card
}

/** What moves is a copy of the card, or a card back. */
export const copyOf = (card: Card | undefined, linked = false): Card =>
  card ? card.copy('thrown', linked) : (ui.create.div('.card.thrown') as unknown as Card)

define(get, { middleOf })
declare global {
  interface Get {
    middleOf: typeof middleOf
  }
}
