/** The settings: the defaults of a first start, overlaid by what the player has stored. */
import type defaults from '../../page/config.ts'

type Defaults = typeof defaults
declare global {
  interface Config extends Defaults {
    /** Settings that only a menu or a mode knows. */
    [option: string]: any
  }
  interface Lib {
    config: Config
    /** The settings of the online room. */
    configOL: Record<string, any>
  }
}
