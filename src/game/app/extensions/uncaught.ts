/** Reports uncaught errors of extensions: in scripts that fail to load, in timers and in event handlers. */
import { findErrorLocation } from '../../base/functions.ts'
import { isSwitchedOff } from './settings.ts'

/** The names of extensions with uncaught errors. */
export const brokenExtensions = new Set<string>()

const reportExtensionError = (error: unknown, place = findErrorLocation(error)): void => {
  if (!place) return
  brokenExtensions.add(place.extension)
  if (!isSwitchedOff(place.extension)) game.reportError(error, place)
}

window.addEventListener('error', ({ error, message, filename, lineno }) =>
  reportExtensionError(error ?? message, findErrorLocation(error) ?? findErrorLocation({ stack: `${filename}:${lineno}` })),
)
window.addEventListener('unhandledrejection', ({ reason }) => reportExtensionError(reason))
