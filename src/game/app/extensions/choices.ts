/**
 * Extensions can add choices to the game's options. Stored settings are validated before extensions run, so settings with these choices
 * are rejected at first. `rejectedSettings` keeps the settings until the extension has added the choices.
 */
import { define } from '../../base/define.ts'
import { listStoredOptions } from '../settings/stored.ts'
import { getValidSettings } from '../settings/validate.ts'
import { overlaySettings, rejectedSettings, getSetting } from '../storage/config.ts'

const extensionRunMethods = {
  /** Runs code of an extension. Applies rejected settings first, and keeps those that are valid afterwards. */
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
      // Undo the choices that are still invalid, unless the extension has stored another value itself.
      overlaySettings(Object.fromEntries(previous.filter(([key]) => rejectedSettings.has(key))))
    }
  },
}
define(lib.init, extensionRunMethods)

declare global {
  interface Init extends Of<typeof extensionRunMethods> {}
}
