/**
 * Extensions can add choices to the game's options. If the player has selected such a choice, the stored setting is invalid until the
 * extension has run.
 */
import { define } from '../../base/define.ts'
import { listStoredOptions } from '../settings/stored.ts'
import { getValidSettings } from '../settings/validate.ts'
import { overlaySettings, rejectedSettings, getSetting } from '../storage/config.ts'

const extensionRunMethods = {
  /** Runs code of an extension. Applies the rejected settings first, and keeps those that the code makes valid. */
  runAsExtension(name: string, run: () => void): void {
    const options = listStoredOptions()
    const rejectedChoices = Object.fromEntries(
      [...rejectedSettings].filter(([key, value]) => options.get(key)?.item && typeof value === 'string'),
    )
    const previous = Object.keys(rejectedChoices).map((key): [string, unknown] => [key, getSetting(lib.config, key)])
    overlaySettings(rejectedChoices)
    _status.extension = name
    try {
      run()
    } finally {
      delete _status.extension
      const valid = getValidSettings(rejectedChoices)
      for (const key in valid) rejectedSettings.delete(key)
      // Restore the previous values of settings that are still invalid, unless the extension has changed them itself.
      overlaySettings(Object.fromEntries(previous.filter(([key]) => rejectedSettings.has(key))))
    }
  },
}
define(lib.init, extensionRunMethods)

declare global {
  interface Init extends Of<typeof extensionRunMethods> {}
}
