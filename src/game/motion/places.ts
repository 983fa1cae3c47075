/** Where cards fly to. The style sheet knows where everybody sits, so no layout has to be read. */

/** Half a card. */
const HALF = 52

/** So far from the middle of the table. */
export const fromCentre = (x: number, y: number): string => `translate(calc(50cqw + ${x - HALF}px), calc(50cqh + ${y - HALF}px))`

/** Over a seat, or so far from its middle. On a board, units stand anywhere. */
export const overSeat = (seat: Player, x = 0, y = 0): string => {
  const { position } = seat.dataset
  if (!game.chess) return `translate(calc(var(--x${position}) + ${x - HALF}px), calc(var(--y${position}) + ${y - HALF}px))`
  const { left, top, width, height } = seat.getBoundingClientRect()
  const table = ui.arena.getBoundingClientRect()
  const [toLeft, toTop] = [left + width / 2 - table.left, top + height / 2 - table.top].map((length) => length / game.documentZoom)
  return `translate(${toLeft + x - HALF}px, ${toTop + y - HALF}px)`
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
