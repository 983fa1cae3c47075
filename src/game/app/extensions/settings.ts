/** The settings of extensions are stored among all others, as `extension_<name>_<option>`. */
import { define } from '../../base/define.ts'

/** Whether an extension's name is a valid folder name. Any other name could lead to files outside its folder. */
export const isFolderName = (name: unknown): name is string =>
  typeof name === 'string' && !/^\.*$/.test(name) && !/[/\\]/.test(name) && !(name in Object.prototype)

/** Settings that the game itself stores for an installed version of an extension. */
export const VERSION_SETTINGS = ['suspended', 'version', 'changelog']

/** Returns the settings of an extension, by option. Excludes those of extensions such as `<name>_2`, whose keys begin the same way. */
export const getExtensionSettings = (name: string, config: { extensions: string[] } = lib.config): Record<string, any> => {
  const start = `extension_${name}_`
  const others = config.extensions.filter((other) => other.startsWith(name + '_')).map((other) => `extension_${other}_`)
  const own = Object.entries(config).filter(([key]) => key.startsWith(start) && !others.some((other) => key.startsWith(other)))
  return Object.fromEntries(own.map(([key, value]) => [key.slice(start.length), value]))
}

/** Whether the player has switched off an extension. Its script still runs, because it defines the options page. */
export const isSwitchedOff = (name: string): boolean => lib.config[`extension_${name}_enable`] === false

/** Whether an extension was switched off because the game did not start. Its script does not run until players switch it on again. */
export const isSuspended = (name: string): boolean => isSwitchedOff(name) && !!lib.config[`extension_${name}_suspended`]

const extensionSettingMethods = {
  saveExtensionConfig(extension: string, key: string, value?: unknown): void {
    game.saveConfig(`extension_${extension}_${key}`, value)
  },
  getExtensionConfig(extension: string, key: string): any {
    return lib.config[`extension_${extension}_${key}`]
  },
}
define(game, extensionSettingMethods)

declare global {
  interface Game extends Of<typeof extensionSettingMethods> {}
}
