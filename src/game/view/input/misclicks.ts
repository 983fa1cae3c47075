/**
 * Blocks accidental presses on a choice that has just appeared: the second half of a double press, or a press aimed at what was there
 * before. A press is intended if the pointer has moved to its target since the choice appeared.
 */
import { type Point, offsetBetween } from './pointer.ts'

const DOUBLE_PRESS_MS = 400
/** Nobody can read a new choice and react in less time. */
const MIN_REACTION_MS = 200
/** A pointer that moves less counts as resting. */
const MOVE_THRESHOLD_PX = 10

/** Where the pointer rests, when it arrived there or last made an intended press, and when it last pressed at all. */
let here: { at: Point; since: number; pressed: number } | undefined
let isDoublePress = false
let isBlocked = false

const isAccidental = ({ target, timeStamp }: Event): boolean => {
  const { askedAt = 0 } = _status
  const node = target as Element
  // The pause layer is not a choice.
  if (!here || here.since > askedAt || node.closest('.pausedbg')) return false
  return isDoublePress || (timeStamp - askedAt < MIN_REACTION_MS && !!node.closest('.control, .dialog'))
}

const move = (at: Point, now: number): void => {
  if (!here || Math.hypot(...offsetBetween(here.at, at)) > MOVE_THRESHOLD_PX) here = { at, since: now, pressed: -Infinity }
}

const begin = (at: Point, event: Event): void => {
  const now = event.timeStamp
  move(at, now)
  isDoublePress = now - here!.pressed < DOUBLE_PRESS_MS
  here!.pressed = now
  isBlocked = isAccidental(event)
  if (isBlocked) event.stopPropagation()
  else here!.since = now
}

/** Repeats the check, because the choice may have appeared while the pointer was down. */
const end = (event: Event): void => {
  isBlocked ||= isAccidental(event)
  if (!isBlocked) return
  // The window handlers still need the touchend event.
  if (event.type === 'touchend') _status.dragged = true
  else event.stopPropagation()
}

/** Listens in the capture phase, before the handlers of the pressed nodes. Events dispatched by scripts are never blocked. */
export const blockMisclicks = (): void => {
  const listen = (type: string, handler: (event: any) => void): void =>
    document.addEventListener(type, (event) => event.isTrusted && handler(event), { capture: true, passive: true })
  if (lib.config.touchscreen) {
    listen('touchstart', (event: TouchEvent) => begin(event.touches[0], event))
    listen('touchend', end)
  } else {
    listen('mousemove', (event: MouseEvent) => move(event, event.timeStamp))
    listen('mousedown', (event: MouseEvent) => begin(event, event))
  }
  listen('click', end)
}
