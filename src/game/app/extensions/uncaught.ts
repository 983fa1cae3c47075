/** Errors of extensions that nothing else catches: those of scripts that do not run, and of what they do in timers and at presses. */
import { placeOf } from '../../base/functions.ts'
import { isSwitchedOff } from './settings.ts'

/** The extensions of which something was reported here. */
export const broken = new Set<string>()

const report = (error: unknown, place = placeOf(error)): void => {
  if (!place) return
  broken.add(place.extension)
  if (!isSwitchedOff(place.extension)) game.reportMistake(error, place)
}

window.addEventListener('error', ({ error, message, filename, lineno }) =>
  report(error ?? message, placeOf(error) ?? placeOf({ stack: `${filename}:${lineno}` })),
)
window.addEventListener('unhandledrejection', ({ reason }) => report(reason))
