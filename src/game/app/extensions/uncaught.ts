/** Errors of extensions that nothing else catches: those of scripts that do not run, and of what they do in timers and at presses. */
import { errorLocation } from '../../base/functions.ts'
import { isSwitchedOff } from './settings.ts'

/** The extensions of which something was reported here. */
export const broken = new Set<string>()

const report = (error: unknown, place = errorLocation(error)): void => {
  if (!place) return
  broken.add(place.extension)
  if (!isSwitchedOff(place.extension)) game.reportError(error, place)
}

window.addEventListener('error', ({ error, message, filename, lineno }) =>
  report(error ?? message, errorLocation(error) ?? errorLocation({ stack: `${filename}:${lineno}` })),
)
window.addEventListener('unhandledrejection', ({ reason }) => report(reason))
