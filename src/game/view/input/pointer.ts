/** Where the pointer is. Under page zoom its position is scaled like client rectangles are; offsets and lengths of styles are not. */

/** A mouse event, a finger, or any other place on the page. */
export interface Point {
  clientX: number
  clientY: number
}
export type Pair = [x: number, y: number]

/** How far it is from one place to another, in the page's own pixels. */
export const offsetBetween = (from: Point, to: Point): Pair => [
  (to.clientX - from.clientX) / game.documentZoom,
  (to.clientY - from.clientY) / game.documentZoom,
]

export const onArena = (point: Point): Pair => {
  const { left, top } = get.area(ui.arena)
  return offsetBetween({ clientX: left, clientY: top }, point)
}

/** A line of equipment that cannot be chosen is a part of its seat. */
export const isPartOfSeat = ({ classList, parentElement }: Pick<Element, 'classList' | 'parentElement'>): boolean =>
  !classList.contains('selectable') && !!parentElement?.classList.contains('equips')

export const isInside = (node: Pick<Element, 'getBoundingClientRect'>, { clientX, clientY }: Point): boolean => {
  const { left, right, top, bottom } = get.area(node)
  return clientX > left && clientX < right && clientY > top && clientY < bottom
}
