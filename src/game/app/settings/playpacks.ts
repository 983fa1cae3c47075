/** The options that every play pack has: a switch, a description, and a way to hide the pack. */
import { createHidingOption } from '../menu/hiding.ts'
import type { SettingsOf } from './record.ts'

export const createPlayPackOptions = (id: string, intro: string, options: Options, onswitch?: (on: boolean) => void): Options => ({
  enable: { name: '开启', init: false, restart: true, onswitch },
  intro: { name: intro, clear: true, nopointer: true },
  ...options,
  hide: createHidingOption('此扩展', 'hiddenPlayPack', id),
})

/** The types of a play pack's settings, by stored name. */
export type SettingsOfPack<Pack extends string, AllOptions> = {
  [Key in keyof SettingsOf<AllOptions> as `${Pack}_${Key & string}_playpackconfig`]: SettingsOf<AllOptions>[Key]
}
