/** Long and hard presses of a finger: they tell about what lies under it. */
import { define } from '../../base/define.ts'
import { act } from './actions.ts'
import { cancelDrag } from './drag.ts'

declare global {
  interface Moves {
    /** Runs when a finger has rested here, with the touch that began it. */
    _longpresscallback?: (this: any, event: TouchEvent) => unknown
  }
  interface Status {
    /** A panel was opened by touch a moment ago: the finger that lifts does not close it. */
    touchpopping?: boolean
  }
}

type Force = (this: any, force: number, event: TouchEvent) => void

const LONG = 500
/** After a long press, and after a hard one, before the next. */
const REST = { long: 500, hard: 600 }
const GUARD = 600
/** Of a force from 0 to 1. */
const HARD = 0.5
const PULSE = 50

let held: { node: Div; timer: ReturnType<typeof setTimeout> } | undefined
let resting = false
/** This touch was long or hard, and has done its work. */
let spent = false
let guard: ReturnType<typeof setTimeout> | undefined

const rest = (time: number): void => {
  resting = true
  setTimeout(() => {
    resting = false
  }, time)
}

/** A press that means something else begins the running choice anew. */
const beginAnew = (): void => {
  cancelDrag()
  if (_status.event.isMine() && ui.arena.classList.contains('selecting')) {
    game.uncheck()
    game.check()
  }
  _status.clicked = true
}

const pressLong = (node: Div, event: TouchEvent): void => {
  held = undefined
  spent = true
  if (_status.mousedragging && _status.mouseleft) return
  rest(REST.long)
  node._longpresscallback!(event)
  const card = node as unknown as Card
  if (lib.config.enable_drag && !card._waitingfordrag) beginAnew()
  delete card._waitingfordrag
  ui.click.touchpop()
}

/** Does something with a hard press, once a touch. */
const pressHard = (force: number, work: () => void): void => {
  if (force < HARD || spent || resting) return
  spent = true
  rest(REST.hard)
  cancelDrag()
  work()
  if (lib.config.pressure_taptic) game.vibrate(PULSE)
}

export const endPress = (): void => {
  spent = false
}

const wiring = {
  setLongPress<T extends Div>(node: T, work: (this: any, event: TouchEvent) => unknown): T {
    node._longpresscallback = work
    node.addEventListener('touchstart', ui.click.longpressdown as EventListener)
    node.addEventListener('touchend', ui.click.longpresscancel)
    return node
  },
  /** Reports how hard a finger presses, from 0 to 1, where the device knows it. */
  setPressure<T extends Div>(node: T, work: Force): T {
    const report = (event: TouchEvent): void => work.call(node, event.touches[0].force, event)
    if (lib.config.enable_pressure)
      for (const type of ['touchstart', 'touchmove', 'touchforcechange']) node.addEventListener(type, report as EventListener)
    return node
  },
}

const click = {
  longpressdown(this: Div, event: TouchEvent): void {
    clearTimeout(held?.timer)
    held = undefined
    if (!resting && lib.config.longpress_info) held = { node: this, timer: setTimeout(() => pressLong(this, event), LONG) }
  },
  longpresscancel(this: Div): void {
    if (held?.node !== this) return
    clearTimeout(held.timer)
    held = undefined
  },
  /** A hard press beside everything that tells about itself. */
  pressurepause(force: number): void {
    if (!_status.mousedragging) pressHard(force, () => act(lib.config.pressure_click))
  },
  rightpressure(this: Div, force: number, event: TouchEvent): void {
    pressHard(force, () => {
      ui.click.rightplayer.call(this, event)
      _status.clickedplayer = false
    })
  },
  touchpop(forced?: boolean): void {
    if (!lib.config.touchscreen && !forced) return
    _status.touchpopping = true
    clearTimeout(guard)
    guard = setTimeout(() => {
      _status.touchpopping = false
    }, GUARD)
  },
}
define(lib, wiring)
define(ui.click, click)

declare global {
  interface Lib extends Of<typeof wiring> {}
  interface Click extends Of<typeof click> {}
}
