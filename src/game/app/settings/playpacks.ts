/** The options of a play pack: switched on and explained first, hidden last. */
import { hidingOption } from '../menu/hiding.ts'
import type { SettingsOf } from './record.ts'

export const playPack = (id: string, intro: string, options: Options, onswitch?: (on: boolean) => void): Options => ({
  enable: { name: '开启', init: false, restart: true, onswitch },
  intro: { name: intro, clear: true, nopointer: true },
  ...options,
  hide: hidingOption('此扩展', 'hiddenPlayPack', id),
})

/** What the options of a play pack hold, under the names by which they are stored. */
export type SettingsOfPack<Pack extends string, Catalogue> = {
  [Key in keyof SettingsOf<Catalogue> as `${Pack}_${Key & string}_playpackconfig`]: SettingsOf<Catalogue>[Key]
}
