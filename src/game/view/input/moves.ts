/** Lets the player drag dialogs and the round button to another position. On touch screens, dragging a dialog takes two fingers. */
import { define } from '../../base/define.ts'
import { MIN_DRAG_PX } from './drag.ts'
import { type Pair, type Point, offsetBetween } from './pointer.ts'

declare global {
  interface Moves {
    /** The offset from the node's default position. */
    _dragtransform?: [x: number, y: number]
  }
  interface Status {
    /** A dialog has just been dragged by touch. Presses on its buttons are ignored. */
    justdragged?: boolean
  }
}

const ROUND_BUTTON_PX = 50
/** A dialog that is dropped this close to its default position snaps back to it. */
const SNAP_DISTANCE_PX = 10
/** How far the mouse may move during a press on the round button. Longer moves are drags. */
const MAX_CLICK_MOVE_PX = 5
/** How far a finger may move during a press on the round button. */
const MAX_TAP_MOVE_PX = Math.sqrt(1000)
/** Holding a finger on the round button for this long moves the button back to its default position. */
const RESET_PRESS_MS = 1000
const PRESS_COOLDOWN_MS = 500

interface NodeDrag {
  node: Dialog | Ui['roundmenu']
  /** Where the pointer went down. */
  start: Point
  /** The current position of the pointer. */
  last: Point
  /** The node's offset when the drag began. */
  from: Pair
  touch: boolean
  resetTimer?: ReturnType<typeof setTimeout>
}
let currentDrag: NodeDrag | undefined

const setNodeOffset = (node: NodeDrag['node'], offset: Pair): void => {
  node._dragtransform = offset
  node.style.transform = `translate(${offset[0]}px, ${offset[1]}px)`
}

/** Keeps the round button inside the window along one axis. */
const clampOffset = (offset: number, home: number, arenaOffset: number, windowSize: number): number =>
  Math.max(-home - arenaOffset, Math.min(offset, windowSize - ROUND_BUTTON_PX - home - arenaOffset))

const clickHandlers = {
  /** Moves the round button to an offset from its default position, but never out of the window. */
  checkroundtranslate([x, y]: Pair = ui.roundmenu._dragtransform ?? [0, 0]): void {
    const { arena, roundmenu, window } = ui
    const [left, top] = roundmenu._position
    setNodeOffset(roundmenu, [
      clampOffset(x, left, arena.offsetLeft, window.offsetWidth),
      clampOffset(y, top, arena.offsetTop, window.offsetHeight),
    ])
  },
  /** Moves the round button back to its default position. */
  resetround(press?: Event): void {
    currentDrag = undefined
    setNodeOffset(ui.roundmenu, [0, 0])
    game.saveConfig('roundmenu_transform', [0, 0])
    press?.preventDefault()
    press?.stopPropagation()
  },
  checkdialogtranslate(offset: Pair | undefined, dialog: Dialog): void {
    const [x, y] = offset ?? dialog._dragtransform ?? [0, 0]
    setNodeOffset(dialog, Math.hypot(x, y) < SNAP_DISTANCE_PX ? [0, 0] : [x, y])
  },
  /** Starts dragging a dialog with two fingers. */
  dragtouchdialog(this: Dialog, event: TouchEvent): void {
    if (event.touches.length < 2 || !isMovable(this)) return
    event.preventDefault()
    event.stopPropagation()
    storeDragStart(this, event.touches[0], true)
  },
}
define(ui.click, clickHandlers)

const isMovable = ({ classList }: Dialog): boolean => !classList.contains('popped') && !classList.contains('fixed')

const storeDragStart = (node: NodeDrag['node'], start: Point, touch: boolean): void => {
  currentDrag = { node, start, last: start, touch, from: node._dragtransform ?? [0, 0] }
  if (touch && node === ui.roundmenu) currentDrag.resetTimer = setTimeout(ui.click.resetround, RESET_PRESS_MS)
}

export const isDraggingNode = (): boolean => !!currentDrag

/** Starts dragging the pressed dialog or round button. Returns false if the pressed node cannot be dragged. */
export const startNodeDrag = (node: Element, start: Point, touch = false): boolean => {
  const held = node.closest<any>('.button, .dialog, #roundmenu, input, textarea, select')
  const movable = held === ui.roundmenu || (!touch && get.itemtype(held) === 'dialog' && isMovable(held))
  if (movable) storeDragStart(held, start, touch)
  return movable
}

export const continueNodeDrag = (point: Point): void => {
  if (!currentDrag) return
  const { node, start, last, from, resetTimer } = currentDrag
  const [x, y] = offsetBetween(start, point)
  // A shorter movement is part of a press on an option of the dialog.
  if (node !== ui.roundmenu && last === start && Math.hypot(x, y) < MIN_DRAG_PX) return
  currentDrag.last = point
  if (Math.hypot(x, y) > SNAP_DISTANCE_PX) clearTimeout(resetTimer)
  const offset: Pair = [from[0] + x, from[1] + y]
  if (node === ui.roundmenu) ui.click.checkroundtranslate(offset)
  else ui.click.checkdialogtranslate(offset, node as Dialog)
  _status.clicked = true
}

/** Ends the drag. Returns whether something was being dragged. */
export const endNodeDrag = (): boolean => {
  if (!currentDrag) return false
  const { node, start, last, from, touch, resetTimer } = currentDrag
  currentDrag = undefined
  clearTimeout(resetTimer)
  const isRound = node === ui.roundmenu
  if (isRound && Math.hypot(...offsetBetween(start, last)) < (touch ? MAX_TAP_MOVE_PX : MAX_CLICK_MOVE_PX)) {
    if (touch) setNodeOffset(node, from)
    ui.click.roundmenu()
  }
  if (last !== start) game.saveConfig(isRound ? 'roundmenu_transform' : 'dialog_transform', node._dragtransform)
  if (touch && !isRound) {
    _status.justdragged = true
    setTimeout(() => {
      _status.justdragged = false
    }, PRESS_COOLDOWN_MS)
  }
  return true
}

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
