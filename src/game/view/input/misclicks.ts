/**
 * Blocks accidental presses. For example, the second half of a double press must not answer a choice that has just appeared. If the pointer
 * has moved since the choice appeared, presses are not blocked. A touch that stops a moving list presses nothing in it.
 */
import { type Point, offsetBetween } from './pointer.ts'

const DOUBLE_PRESS_MS = 400
/** Minimum time that a player needs to react to a new choice. Earlier presses are accidental. */
const MIN_REACTION_MS = 200
/** A pointer that moves less than this counts as resting. */
const MOVE_THRESHOLD_PX = 10
/** A list is still moving if it has scrolled within this time. */
const MAX_SCROLL_GAP_MS = 100

interface PointerState {
  /** The position where the pointer rests. */
  at: Point
  /** The time of the last movement, or of the last press that was not blocked. */
  lastActivity: number
  /** The time of the last press at this position that was not blocked. */
  lastPress: number
}
let pointerState: PointerState | undefined
let isDoublePress = false
let isBlocked = false
let lastScroll: Event | undefined
let hasStoppedScroll = false

const isAccidentalPress = ({ target, timeStamp }: Event): boolean => {
  const { askedAt = 0 } = _status
  const node = target as Element
  // Never block presses on the pause layer.
  if (!pointerState || pointerState.lastActivity > askedAt || node.closest('.pausedbg')) return false
  return isDoublePress || (timeStamp - askedAt < MIN_REACTION_MS && !!node.closest('.control, .dialog'))
}

const trackPointer = (at: Point, now: number): void => {
  if (!pointerState || Math.hypot(...offsetBetween(pointerState.at, at)) > MOVE_THRESHOLD_PX)
    pointerState = { at, lastActivity: now, lastPress: -Infinity }
}

const checkPressStart = (at: Point, event: Event): void => {
  const now = event.timeStamp
  trackPointer(at, now)
  isDoublePress = now - pointerState!.lastPress < DOUBLE_PRESS_MS
  isBlocked = isAccidentalPress(event)
  // Do not store the time of a blocked press. Otherwise, the next press could count as a double press and be blocked, too.
  if (isBlocked) event.stopPropagation()
  else pointerState!.lastActivity = pointerState!.lastPress = now
}

const checkTouchStart = (event: TouchEvent): void => {
  hasStoppedScroll =
    !!lastScroll && event.timeStamp - lastScroll.timeStamp < MAX_SCROLL_GAP_MS && (lastScroll.target as Node).contains(event.target as Node)
  checkPressStart(event.touches[0], event)
}

/** Checks a press again when it ends, because the choice may have appeared while the pointer was down. */
const checkPressEnd = (event: Event): void => {
  isBlocked ||= hasStoppedScroll || isAccidentalPress(event)
  if (!isBlocked) return
  // Do not stop the propagation of `touchend`, because the window handlers need it.
  if (event.type === 'touchend') _status.dragged = true
  else event.stopPropagation()
}

/** Starts blocking accidental presses. Presses that a script dispatches are never blocked. */
export const blockMisclicks = (): void => {
  const listenOnDocument = (type: string, handler: (event: any) => void): void =>
    document.addEventListener(type, (event) => event.isTrusted && handler(event), { capture: true, passive: true })
  if (lib.config.touchscreen) {
    listenOnDocument('scroll', (event) => {
      lastScroll = event
    })
    listenOnDocument('touchstart', checkTouchStart)
    listenOnDocument('touchend', checkPressEnd)
  } else {
    listenOnDocument('mousemove', (event: MouseEvent) => trackPointer(event, event.timeStamp))
    listenOnDocument('mousedown', (event: MouseEvent) => checkPressStart(event, event))
  }
  listenOnDocument('click', checkPressEnd)
}
