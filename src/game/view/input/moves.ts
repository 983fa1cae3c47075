/** Dialogs and the round button can be put elsewhere on the table: by mouse or with a finger, and dialogs with two. */
import { define } from '../../base/define.ts'
import { type Pair, type Point, offsetBetween } from './pointer.ts'

declare global {
  interface Moves {
    /** How far the node lies from its own place. */
    _dragtransform?: [x: number, y: number]
  }
  interface Status {
    /** A dialog was moved by touch a moment ago: no press meant its buttons. */
    justdragged?: boolean
  }
}

/** The round button is this wide and high. */
const ROUND = 50
/** A dialog that is let go so near to its own place falls back to it. */
const NEAR = 10
/** What moves less than this was a press on the round button: of a mouse, and of a finger. */
const CLICK = 5
const TAP = Math.sqrt(1000)
/** A finger that rests so long on the round button sends it home. */
const HOLD = 1000
const FRESH = 500

interface Move {
  node: Dialog | Ui['roundmenu']
  /** Where the pointer went down, and where it is. */
  start: Point
  last: Point
  /** The node's offset at the start. */
  from: Pair
  touch: boolean
  home?: ReturnType<typeof setTimeout>
}
let move: Move | undefined

const put = (node: Move['node'], offset: Pair): void => {
  node._dragtransform = offset
  node.style.transform = `translate(${offset[0]}px, ${offset[1]}px)`
}

/** Keeps a length of the round button's size inside the window. */
const clamp = (offset: number, home: number, arena: number, room: number): number =>
  Math.max(-home - arena, Math.min(offset, room - ROUND - home - arena))

const click = {
  /** Moves the round button by this much from its home, but never out of the window. */
  checkroundtranslate([x, y]: Pair = ui.roundmenu._dragtransform ?? [0, 0]): void {
    const { arena, roundmenu, window } = ui
    const [left, top] = roundmenu._position
    put(roundmenu, [clamp(x, left, arena.offsetLeft, window.offsetWidth), clamp(y, top, arena.offsetTop, window.offsetHeight)])
  },
  /** Sends the round button home. */
  resetround(press?: Event): void {
    move = undefined
    put(ui.roundmenu, [0, 0])
    game.saveConfig('roundmenu_transform', [0, 0])
    press?.preventDefault()
    press?.stopPropagation()
  },
  checkdialogtranslate(offset: Pair | undefined, dialog: Dialog): void {
    const [x, y] = offset ?? dialog._dragtransform ?? [0, 0]
    put(dialog, Math.hypot(x, y) < NEAR ? [0, 0] : [x, y])
  },
  /** Two fingers on a dialog take it along. */
  dragtouchdialog(this: Dialog, event: TouchEvent): void {
    if (event.touches.length < 2 || !isMovable(this)) return
    event.preventDefault()
    event.stopPropagation()
    beginMove(this, event.touches[0], true)
  },
}
define(ui.click, click)

const isMovable = ({ classList }: Dialog): boolean => !classList.contains('popped') && !classList.contains('fixed')

const beginMove = (node: Move['node'], start: Point, touch: boolean): void => {
  move = { node, start, last: start, touch, from: node._dragtransform ?? [0, 0] }
  if (touch && node === ui.roundmenu) move.home = setTimeout(ui.click.resetround, HOLD)
}

export const isMoving = (): boolean => !!move

/** Takes hold of the round button, or of a dialog beside what can be pressed in it. */
export const grab = (node: Element, start: Point, touch = false): boolean => {
  const held = node.closest<any>('.button, .dialog, #roundmenu, input, textarea, select')
  const movable = held === ui.roundmenu || (!touch && get.itemtype(held) === 'dialog' && isMovable(held))
  if (movable) beginMove(held, start, touch)
  return movable
}

export const follow = (point: Point): void => {
  if (!move) return
  const { node, start, from, home } = move
  const [x, y] = offsetBetween(start, point)
  move.last = point
  if (Math.hypot(x, y) > NEAR) clearTimeout(home)
  const offset: Pair = [from[0] + x, from[1] + y]
  if (node === ui.roundmenu) ui.click.checkroundtranslate(offset)
  else ui.click.checkdialogtranslate(offset, node as Dialog)
  _status.clicked = true
}

/** Lets go; true when something was held. */
export const drop = (): boolean => {
  if (!move) return false
  const { node, start, last, from, touch, home } = move
  move = undefined
  clearTimeout(home)
  const isRound = node === ui.roundmenu
  if (isRound && Math.hypot(...offsetBetween(start, last)) < (touch ? TAP : CLICK)) {
    if (touch) put(node, from)
    ui.click.roundmenu()
  }
  if (last !== start) game.saveConfig(isRound ? 'roundmenu_transform' : 'dialog_transform', node._dragtransform)
  if (touch && !isRound) {
    _status.justdragged = true
    setTimeout(() => {
      _status.justdragged = false
    }, FRESH)
  }
  return true
}

declare global {
  interface Click extends Of<typeof click> {}
}
