/**
 * Extensions can add choices to the game's options. Stored settings are validated before extensions run, so such a choice is
 * rejected at first. It is kept in `rejectedSettings` until its extension has added it.
 */
import { define } from '../../base/define.ts'
import { listStoredOptions } from '../settings/stored.ts'
import { getValidSettings } from '../settings/validate.ts'
import { overlaySettings, rejectedSettings, getSetting } from '../storage/config.ts'

const extensionRunMethods = {
  /** Runs code of an extension, with the player's choices as stored. If the code adds a choice to an option, the choice becomes valid. */
  runAsExtension(name: string, run: () => void): void {
    const options = listStoredOptions()
    const choices = Object.fromEntries([...rejectedSettings].filter(([key, value]) => options.get(key)?.item && typeof value === 'string'))
    const previous = Object.keys(choices).map((key): [string, unknown] => [key, getSetting(lib.config, key)])
    overlaySettings(choices)
    _status.extension = name
    try {
      run()
    } finally {
      delete _status.extension
      const valid = getValidSettings(choices)
      for (const key in valid) rejectedSettings.delete(key)
      // Restore the settings that are still invalid, unless the extension has changed them itself.
      overlaySettings(Object.fromEntries(previous.filter(([key]) => rejectedSettings.has(key))))
    }
  },
}
define(lib.init, extensionRunMethods)

declare global {
  interface Init extends Of<typeof extensionRunMethods> {}
}
