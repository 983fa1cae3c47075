/** The settings of an extension lie among all others, under `extension_`, its name and the option. */
import { define } from '../../base/define.ts'

/** Whether a name can be a folder's own name. Any other could reach files outside the extension. */
export const isFolderName = (name: unknown): name is string =>
  typeof name === 'string' && !/^\.*$/.test(name) && !/[/\\]/.test(name) && !(name in Object.prototype)

/** What is set for an extension, by option. An extension whose longer name begins like this one keeps its own. */
export const settingsOf = (name: string): Record<string, any> => {
  const start = `extension_${name}_`
  const others = lib.config.extensions.filter((other) => other.startsWith(name + '_')).map((other) => `extension_${other}_`)
  const own = Object.entries(lib.config).filter(([key]) => key.startsWith(start) && !others.some((other) => key.startsWith(other)))
  return Object.fromEntries(own.map(([key, value]) => [key.slice(start.length), value]))
}

/** Its script runs all the same, for the page of its options. */
export const isSwitchedOff = (name: string): boolean => lib.config[`extension_${name}_enable`] === false

const accessors = {
  saveExtensionConfig(extension: string, key: string, value?: unknown): void {
    game.saveConfig(`extension_${extension}_${key}`, value)
  },
  getExtensionConfig(extension: string, key: string): any {
    return lib.config[`extension_${extension}_${key}`]
  },
}
define(game, accessors)

declare global {
  interface Game extends Of<typeof accessors> {}
}
