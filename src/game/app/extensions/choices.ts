/**
 * Choices that an extension adds to an option of the game. What is stored is checked before any extension has run, and such a choice
 * is passed over then: it waits here for its extension.
 */
import { define } from '../../base/define.ts'
import { storedOptions } from '../settings/stored.ts'
import { validSettings } from '../settings/validate.ts'
import { overlaySettings, rejectedSettings, settingOf } from '../storage/config.ts'

const running = {
  /** Runs what belongs to an extension. It finds the player's choices as they were stored, and those that it brings hold from now on. */
  runAsExtension(name: string, run: () => void): void {
    const options = storedOptions()
    const choices = Object.fromEntries([...rejectedSettings].filter(([key, value]) => options.get(key)?.item && typeof value === 'string'))
    const substitutes = Object.keys(choices).map((key): [string, unknown] => [key, settingOf(lib.config, key)])
    overlaySettings(choices)
    _status.extension = name
    try {
      run()
    } finally {
      delete _status.extension
      const brought = validSettings(choices)
      for (const key in brought) rejectedSettings.delete(key)
      // What the extension has set itself is no longer passed over.
      overlaySettings(Object.fromEntries(substitutes.filter(([key]) => rejectedSettings.has(key))))
    }
  },
}
define(lib.init, running)

declare global {
  interface Init extends Of<typeof running> {}
}
