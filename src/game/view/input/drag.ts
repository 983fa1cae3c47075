/** Drag selection: hold a card, drag across its targets and release to confirm. The drag presses each item that it reaches. */
import { define } from '../../base/define.ts'
import { listGuesses } from './identity.ts'
import { type Pair, type Point, isPointInside, isPartOfSeat, offsetBetween, toArenaPosition } from './pointer.ts'

declare global {
  interface Status {
    /** The item that the drag pressed last. It is pressed again only after the pointer has left it. */
    dragstatuschanged?: Item
    selectionfull?: boolean
  }
  interface Seat {
    /** The position in the arena where a drag has selected the seat. */
    _lastdragchange?: Pair
  }
  interface CardFields {
    /** Where a touch on the card began. If the finger moves, a drag starts. */
    _waitingfordrag?: Point
  }
}

type Item = Button | Card | Player

/** Shorter movements are part of a click, even if they cross the edge of the pressed item. */
export const MIN_DRAG_PX = 10

let pointer: Point
let isOutsideWindow = false

const findItem = (node: Element | null): Item | null => {
  const item = node?.closest<any>('.button, .card, .player') ?? null
  return item && isPartOfSeat(item) ? item.closest('.player') : item
}

const pressItem = (item: Item): void => {
  _status.clicked = _status.dragged = false
  const kind = get.itemtype(item)
  if (kind === 'button') ui.click.button.call(item as Button)
  else if (kind === 'card') ui.click.card.call(item as Card)
  else ui.click.target.call(item as Player)
}

const canSelect = ({ classList }: Item): boolean =>
  classList.contains('selectable') && !classList.contains('selected') && !classList.contains('noclick')

const resetSelection = (): void => {
  game.uncheck()
  game.check()
}

const isLineEnabled = (): boolean => {
  const { touchscreen, enable_dragline, enable_touchdragline } = lib.config
  return touchscreen ? enable_touchdragline && !!_status.mouseleft && !game.chess : enable_dragline
}

/** Draws lines from the start of the drag to the selected seats and the pointer. */
const drawTargetLines = (pen: CanvasRenderingContext2D, start: Point): void => {
  const { lastdragchange: seats, multitarget, selectionfull } = _status
  const from = toArenaPosition(start)
  const seatPoints = seats.map((seat) => seat._lastdragchange!)
  const pointerPoint = selectionfull ? [] : [toArenaPosition(pointer)]
  // With `multitarget`, a single line connects all points.
  const lines: Pair[][] = multitarget ? [[from, ...seatPoints, ...pointerPoint]] : [...seatPoints, ...pointerPoint].map((to) => [from, to])
  pen.setLineDash([8, 2])
  pen.beginPath()
  for (const [first, ...others] of lines) {
    pen.moveTo(...first)
    for (const point of others) pen.lineTo(...point)
  }
  pen.stroke()
}

/** Presses an item, and starts a drag if the press has selected the item. */
const pressFirstItem = (item: Item, start: Point): void => {
  pressItem(item)
  if (!item.classList.contains('selected')) return
  Object.assign(_status, { mousedragging: start, mousedragorigin: item, mouseleft: false, selectionfull: false })
  pointer = start
  isOutsideWindow = false
  game.draw((_, pen) => {
    if (_status.mousedragging !== start) return false
    if (isLineEnabled()) drawTargetLines(pen, start)
  })
}

const liftCards = (): void => {
  for (const card of ui.selected.cards) card.updateTransform(true)
}

const leaveFirstItem = (): void => {
  _status.mouseleft = true
  liftCards()
}

const isSelectionFull = (event: GameEvent): boolean => {
  const { buttons, cards, targets } = ui.selected
  const canSelectMore = (filter: unknown, chosen: unknown[], select: unknown): boolean => !!filter && chosen.length < get.select(select)[1]
  return !(
    canSelectMore(event.filterButton, buttons, event.selectButton) ||
    canSelectMore(event.filterCard, cards, event.selectCard) ||
    canSelectMore(event.filterTarget, targets, event.selectTarget)
  )
}

/** Returns whether a drag can select or deselect an item. Seats cannot be toggled if all valid targets are selected automatically. */
const canToggle = (item: Item, point: Point): boolean =>
  get.itemtype(item) !== 'player' || (isPointInside(item, point) && get.select(_status.event.selectTarget)[1] !== -1)

const toggleItem = (item: Item, point: Point): void => {
  const { lastdragchange: seats } = _status
  _status.dragstatuschanged = item
  pressItem(item)
  const selected = item.classList.contains('selected')
  if (!selected) seats.remove(item as Player)
  else if (get.itemtype(item) === 'player') {
    ;(item as Player)._lastdragchange = toArenaPosition(point)
    seats.add(item as Player)
  }
  _status.selectionfull = isSelectionFull(_status.event)
}

/** Cancels the drag without answering the choice. */
export const cancelDrag = (): void => {
  if (!_status.mousedragging) return
  leaveFirstItem()
  resetSelection()
  // Ignore the click event that follows the cancelled drag.
  _status.clicked = true
}

export const beginDrag = (node: Element, start: Point): void => {
  if (!lib.config.enable_drag || !ui.arena.classList.contains('selecting') || !_status.event.isMine()) return
  const badge = node.closest('.player > .identity')
  // A press on the badge of a hidden role notes a guess, and must not select the seat.
  if (badge && listGuesses(badge)) return
  const item = findItem(node)
  if (!item || !canSelect(item)) return
  pressFirstItem(item, start)
  if (_status.mousedragging) ui.arena.classList.add('dragging')
}

export const trackDrag = (node: Element | null, point: Point): void => {
  pointer = point
  isOutsideWindow = !ui.window.contains(node)
  if (!_status.mouseleft && Math.hypot(...offsetBetween(_status.mousedragging!, point)) < MIN_DRAG_PX) return
  const item = findItem(node)
  if (item && item === _status.mousedragorigin) {
    if (_status.mouseleft) cancelDrag()
    return
  }
  if (!_status.mouseleft) {
    leaveFirstItem()
    game.check()
  }
  if (!item) _status.dragstatuschanged = undefined
  else if (item !== _status.dragstatuschanged && item.classList.contains('selectable') && canToggle(item, point)) toggleItem(item, point)
}

/** Ends the drag, and confirms the choice if the selection is complete. */
export const endDrag = (): void => {
  if (isOutsideWindow) cancelDrag()
  const { mousedragging, mouseleft } = _status
  // Call game.check() before resetting the drag state. Without a drag, it could confirm the choice itself.
  const complete = mousedragging && mouseleft && game.check()
  _status.mousedragging = _status.mousedragorigin = _status.dragstatuschanged = undefined
  _status.mouseleft = false
  _status.lastdragchange.length = 0
  ui.arena.classList.remove('dragging')
  if (complete) ui.click.ok()
  else if (mousedragging && mouseleft) resetSelection()
  else if (mousedragging) {
    // The pointer never left the first item, so this was a plain press.
    liftCards()
    game.check()
  }
}

/** Returns whether a node is a card in the hand at the bottom of the table. */
export const isHandCard = (node: Pick<Element, 'parentElement'>): boolean =>
  !!ui.me && node.parentElement?.parentElement?.parentElement === ui.me

const clickHandlers = {
  cardtouchstart(this: Card, { touches }: TouchEvent): void {
    if (touches.length > 1 || !lib.config.enable_drag || !isHandCard(this)) return
    if (canSelect(this) && !this.parentElement!.parentElement!.classList.contains('scrollh')) this._waitingfordrag = touches[0]
  },
  cardtouchmove(this: Card): void {
    ui.click.longpresscancel.call(this)
    const start = this._waitingfordrag
    if (!start) return
    delete this._waitingfordrag
    _status.touchnocheck = true
    pressFirstItem(this, start)
    _status.touchnocheck = false
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
