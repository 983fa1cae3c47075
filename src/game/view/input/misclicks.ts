/**
 * A press that meets a question before anybody can have seen it: the second half of a double press, or one that was meant for what
 * stood there a moment ago. It reaches nothing. Whoever moves to what they press has aimed at it; the computer and countdowns press nothing.
 */
import { type Point, offsetBetween } from './pointer.ts'

/** A second press at the same place, so soon, belongs to the first. */
const DOUBLE = 400
/** Nobody reads in less time what has come with a question. */
const GLANCE = 200
/** A pointer that moves less rests. */
const STILL = 10

/** Where the pointer rests, when it last came or meant something there, and when it last pressed. */
let here: { at: Point; since: number; pressed: number } | undefined
/** The press under way follows another one closely. */
let again = false
let unmeant = false

const meetsUnseen = ({ target, timeStamp }: Event): boolean => {
  const { askedAt = 0 } = _status
  const node = target as Element
  // The layer of a pause asks nothing.
  if (!here || here.since > askedAt || node.closest('.pausedbg')) return false
  return again || (timeStamp - askedAt < GLANCE && !!node.closest('.control, .dialog'))
}

const move = (at: Point, now: number): void => {
  if (!here || Math.hypot(...offsetBetween(here.at, at)) > STILL) here = { at, since: now, pressed: -Infinity }
}

const begin = (at: Point, event: Event): void => {
  const now = event.timeStamp
  move(at, now)
  again = now - here!.pressed < DOUBLE
  here!.pressed = now
  unmeant = meetsUnseen(event)
  if (unmeant) event.stopPropagation()
  else here!.since = now
}

/** The question may also have come while the pointer was down. */
const end = (event: Event): void => {
  unmeant ||= meetsUnseen(event)
  if (!unmeant) return
  // The window still has to hear that the finger is gone.
  if (event.type === 'touchend') _status.dragged = true
  else event.stopPropagation()
}

/** Hears every press of a person before the nodes under it; scripts press when they like. */
export const blockMisclicks = (): void => {
  const hear = (type: string, handler: (event: any) => void): void =>
    document.addEventListener(type, (event) => event.isTrusted && handler(event), { capture: true, passive: true })
  if (lib.config.touchscreen) {
    hear('touchstart', (event: TouchEvent) => begin(event.touches[0], event))
    hear('touchend', end)
  } else {
    hear('mousemove', (event: MouseEvent) => move(event, event.timeStamp))
    hear('mousedown', (event: MouseEvent) => begin(event, event))
  }
  hear('click', end)
}
