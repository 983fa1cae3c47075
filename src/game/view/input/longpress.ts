/** Long presses and hard presses on touch screens, which open info panels. */
import { define } from '../../base/define.ts'
import { runAction } from './actions.ts'
import { cancelDrag } from './drag.ts'

declare global {
  interface Moves {
    /** Runs after a long press, with the `touchstart` event that began it. */
    _longpresscallback?: (this: any, event: TouchEvent) => unknown
  }
  interface Status {
    /** A touch has just opened a panel. Lifting the finger must not close it. */
    touchpopping?: boolean
  }
}

type ForceHandler = (this: any, force: number, event: TouchEvent) => void

const LONG_PRESS_MS = 500
const COOLDOWN_MS = { long: 500, hard: 600 }
const KEEP_PANEL_OPEN_MS = 600
/** Minimum force of a hard press, from 0 to 1. */
const MIN_HARD_FORCE = 0.5
const VIBRATION_MS = 50

let heldPress: { node: Div; timer: ReturnType<typeof setTimeout> } | undefined
let isCoolingDown = false
/** The current touch has already been handled as a long or hard press. */
let isHandled = false
let keepPanelOpenTimer: ReturnType<typeof setTimeout> | undefined

const startCooldown = (time: number): void => {
  isCoolingDown = true
  setTimeout(() => {
    isCoolingDown = false
  }, time)
}

/** Cancels the drag and resets the current choice, because a long press is not meant to select anything. */
const resetChoice = (): void => {
  cancelDrag()
  if (_status.event.isMine() && ui.arena.classList.contains('selecting')) {
    game.uncheck()
    game.check()
  }
}

const handleLongPress = (node: Div, event: TouchEvent): void => {
  heldPress = undefined
  isHandled = true
  if (_status.dragged || (_status.mousedragging && _status.mouseleft)) return
  startCooldown(COOLDOWN_MS.long)
  node._longpresscallback!(event)
  const card = node as unknown as Card
  if (!card._waitingfordrag) {
    if (lib.config.enable_drag) resetChoice()
    // Lifting the finger must not press anything.
    _status.dragged = true
  }
  delete card._waitingfordrag
  ui.click.touchpop()
}

/** Runs `work` on a hard press, at most once per touch. */
const handleHardPress = (force: number, work: () => void): void => {
  if (force < MIN_HARD_FORCE || isHandled || isCoolingDown) return
  isHandled = true
  startCooldown(COOLDOWN_MS.hard)
  cancelDrag()
  work()
  if (lib.config.pressure_taptic) game.vibrate(VIBRATION_MS)
}

export const endLongPress = (): void => {
  isHandled = false
  clearTimeout(heldPress?.timer)
  heldPress = undefined
}

const registration = {
  setLongPress<T extends Div>(node: T, work: (this: any, event: TouchEvent) => unknown): T {
    node._longpresscallback = work
    node.addEventListener('touchstart', ui.click.longpressdown as EventListener)
    node.addEventListener('touchend', ui.click.longpresscancel)
    return node
  },
  /** Calls `work` with the force of each touch, from 0 to 1, on devices that measure it. */
  setPressure<T extends Div>(node: T, work: ForceHandler): T {
    const reportForce = (event: TouchEvent): void => work.call(node, event.touches[0].force, event)
    if (lib.config.enable_pressure)
      for (const type of ['touchstart', 'touchmove', 'touchforcechange']) node.addEventListener(type, reportForce as EventListener)
    return node
  },
}

const clickHandlers = {
  longpressdown(this: Div, event: TouchEvent): void {
    clearTimeout(heldPress?.timer)
    heldPress = undefined
    if (!isCoolingDown && lib.config.longpress_info)
      heldPress = { node: this, timer: setTimeout(() => handleLongPress(this, event), LONG_PRESS_MS) }
  },
  longpresscancel(this: Div): void {
    if (heldPress?.node !== this) return
    clearTimeout(heldPress.timer)
    heldPress = undefined
  },
  /** Handles a hard press that no node has handled. */
  pressurepause(force: number): void {
    if (!_status.mousedragging) handleHardPress(force, () => runAction(lib.config.pressure_click))
  },
  rightpressure(this: Div, force: number, event: TouchEvent): void {
    handleHardPress(force, () => {
      ui.click.rightplayer.call(this, event)
      _status.clickedplayer = false
    })
  },
  touchpop(forced?: boolean): void {
    if (!lib.config.touchscreen && !forced) return
    _status.touchpopping = true
    clearTimeout(keepPanelOpenTimer)
    keepPanelOpenTimer = setTimeout(() => {
      _status.touchpopping = false
    }, KEEP_PANEL_OPEN_MS)
  },
}
define(lib, registration)
define(ui.click, clickHandlers)

declare global {
  interface Lib extends Of<typeof registration> {}
  interface Click extends Of<typeof clickHandlers> {}
}
