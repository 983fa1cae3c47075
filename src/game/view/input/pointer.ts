/** Pointer positions. Page zoom scales client coordinates and client rectangles, but not the lengths in styles. */

/** A position on the page, as in mouse events and touches. */
export interface Point {
  clientX: number
  clientY: number
}
export type Pair = [x: number, y: number]

/** Returns the offset between two points, without the page zoom. */
export const offsetBetween = (from: Point, to: Point): Pair => [
  (to.clientX - from.clientX) / game.documentZoom,
  (to.clientY - from.clientY) / game.documentZoom,
]

export const toArenaPosition = (point: Point): Pair => {
  const { left, top } = get.area(ui.arena)
  return offsetBetween({ clientX: left, clientY: top }, point)
}

/**
 * Returns whether pressing a node counts as pressing its seat. This is true for equipment that cannot be selected, unless the running choice
 * takes cards from this equipment: then the player wants another card, not the seat.
 */
export const isPartOfSeat = ({ classList, parentElement }: Pick<Element, 'classList' | 'parentElement'>): boolean => {
  if (classList.contains('selectable') || !parentElement?.classList.contains('equips')) return false
  const { filterCard, player, position } = _status.event
  return !(filterCard && position?.includes?.('e') && parentElement === player?.node.equips)
}

export const isPointInside = (node: Pick<Element, 'getBoundingClientRect'>, { clientX, clientY }: Point): boolean => {
  const { left, right, top, bottom } = get.area(node)
  return clientX > left && clientX < right && clientY > top && clientY < bottom
}
