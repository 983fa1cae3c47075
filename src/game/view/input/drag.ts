/** A whole choice in one stroke: hold a card, sweep over the seats that it is meant for, and let go. Every item is pressed as by a click. */
import { define } from '../../base/define.ts'
import { type Pair, type Point, isInside, isPartOfSeat, onArena } from './pointer.ts'

declare global {
  interface Status {
    /** The item that the stroke pressed last: it is pressed again only after the pointer has been elsewhere. */
    dragstatuschanged?: Item
    selectionfull?: boolean
  }
  interface Seat {
    /** Where on the table the stroke picked this seat. */
    _lastdragchange?: Pair
  }
  interface CardFields {
    /** A finger went down here and may begin a stroke when it moves. */
    _waitingfordrag?: Point
  }
}

type Item = Button | Card | Player

/** The line goes from the start to here. */
let pointer: Point
/** It has left the window. */
let outside = false

const itemAt = (node: Element | null): Item | null => {
  const item = node?.closest<any>('.button, .card, .player') ?? null
  return item && isPartOfSeat(item) ? item.closest('.player') : item
}

const press = (item: Item): void => {
  _status.clicked = _status.dragged = false
  const kind = get.itemtype(item)
  if (kind === 'button') ui.click.button.call(item as Button)
  else if (kind === 'card') ui.click.card.call(item as Card)
  else ui.click.target.call(item as Player)
}

const isFree = ({ classList }: Item): boolean =>
  classList.contains('selectable') && !classList.contains('selected') && !classList.contains('noclick')

const reset = (): void => {
  game.uncheck()
  game.check()
}

const drawsLine = (): boolean => {
  const { touchscreen, enable_dragline, enable_touchdragline } = lib.config
  return touchscreen ? enable_touchdragline && !!_status.mouseleft && !game.chess : enable_dragline
}

/** From the start to every picked seat, and to the pointer while there is more to pick. A joint choice is one chain. */
const drawLine = (pen: CanvasRenderingContext2D, start: Point): void => {
  const { lastdragchange: seats, multitarget, selectionfull } = _status
  const from = onArena(start)
  const picked = seats.map((seat) => seat._lastdragchange!)
  const loose = selectionfull ? [] : [onArena(pointer)]
  const lines: Pair[][] = multitarget ? [[from, ...picked, ...loose]] : [...picked, ...loose].map((to) => [from, to])
  pen.setLineDash([8, 2])
  pen.beginPath()
  for (const [first, ...others] of lines) {
    pen.moveTo(...first)
    for (const point of others) pen.lineTo(...point)
  }
  pen.stroke()
}

/** Presses a free item; when that has selected it, a stroke begins there. */
const begin = (item: Item, start: Point): void => {
  press(item)
  if (!item.classList.contains('selected')) return
  Object.assign(_status, { mousedragging: start, mousedragorigin: item, mouseleft: false, selectionfull: false })
  pointer = start
  outside = false
  game.draw((_, pen) => {
    if (_status.mousedragging !== start) return false
    if (drawsLine()) drawLine(pen, start)
  })
}

/** While a press rests on its first item, cards stay where they are. */
const liftCards = (): void => {
  for (const card of ui.selected.cards) card.updateTransform(true)
}

const leaveOrigin = (): void => {
  _status.mouseleft = true
  liftCards()
}

const isFull = (event: GameEvent): boolean => {
  const { buttons, cards, targets } = ui.selected
  const hasRoom = (filter: unknown, chosen: unknown[], select: unknown): boolean => !!filter && chosen.length < get.select(select)[1]
  return !(
    hasRoom(event.filterButton, buttons, event.selectButton) ||
    hasRoom(event.filterCard, cards, event.selectCard) ||
    hasRoom(event.filterTarget, targets, event.selectTarget)
  )
}

/** A seat is picked on its own area only, and not where all that fit are taken anyway. */
const counts = (item: Item, point: Point): boolean =>
  get.itemtype(item) !== 'player' || (isInside(item, point) && get.select(_status.event.selectTarget)[1] !== -1)

const pick = (item: Item, point: Point): void => {
  const { lastdragchange: seats } = _status
  _status.dragstatuschanged = item
  press(item)
  const selected = item.classList.contains('selected')
  if (!selected) seats.remove(item as Player)
  else if (get.itemtype(item) === 'player') {
    ;(item as Player)._lastdragchange = onArena(point)
    seats.add(item as Player)
  }
  _status.selectionfull = isFull(_status.event)
}

/** Ends a stroke without an answer. */
export const cancelDrag = (): void => {
  if (!_status.mousedragging) return
  leaveOrigin()
  reset()
  // What is left of this press selects nothing.
  _status.clicked = true
}

export const beginDrag = (node: Element, start: Point): void => {
  if (!lib.config.enable_drag || !ui.arena.classList.contains('selecting') || !_status.event.isMine()) return
  const item = itemAt(node)
  if (!item || !isFree(item)) return
  begin(item, start)
  if (_status.mousedragging) ui.arena.classList.add('dragging')
}

export const trackDrag = (node: Element | null, point: Point): void => {
  pointer = point
  outside = !ui.window.contains(node)
  const item = itemAt(node)
  if (item && item === _status.mousedragorigin) {
    if (_status.mouseleft) cancelDrag()
    return
  }
  if (!_status.mouseleft) {
    leaveOrigin()
    game.check()
  }
  if (!item) _status.dragstatuschanged = undefined
  else if (item !== _status.dragstatuschanged && item.classList.contains('selectable') && counts(item, point)) pick(item, point)
}

/**
 * Confirms what the stroke has selected when that answers the question. One that never left its first item was a plain press, and one
 * that ends outside the window is given up.
 */
export const endDrag = (): void => {
  if (outside) cancelDrag()
  const { mousedragging, mouseleft } = _status
  // While the stroke runs, the check does not confirm by itself.
  const complete = mousedragging && mouseleft && game.check()
  _status.mousedragging = _status.mousedragorigin = _status.dragstatuschanged = undefined
  _status.mouseleft = false
  _status.lastdragchange.length = 0
  ui.arena.classList.remove('dragging')
  if (complete) ui.click.ok()
  else if (mousedragging && mouseleft) reset()
  else if (mousedragging) {
    liftCards()
    game.check()
  }
}

/** Cards of the hand that is shown at the bottom of the table. */
export const isHandCard = (node: Pick<Element, 'parentElement'>): boolean =>
  !!ui.me && node.parentElement?.parentElement?.parentElement === ui.me

const click = {
  cardtouchstart(this: Card, { touches }: TouchEvent): void {
    if (touches.length > 1 || !lib.config.enable_drag || !isHandCard(this)) return
    if (isFree(this) && !this.parentElement!.parentElement!.classList.contains('scrollh')) this._waitingfordrag = touches[0]
  },
  cardtouchmove(this: Card): void {
    ui.click.longpresscancel.call(this)
    const start = this._waitingfordrag
    if (!start) return
    delete this._waitingfordrag
    _status.touchnocheck = true
    begin(this, start)
    _status.touchnocheck = false
  },
}
define(ui.click, click)

declare global {
  interface Click extends Of<typeof click> {}
}
