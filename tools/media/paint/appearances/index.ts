/** The appearance of characters and the emblems of cards. After a change, the build draws only the changed pictures again. */
import { getPersonId } from '../portrait/looks.ts'
import boss from './boss.ts'
import grid from './grid.ts'
import gwent from './gwent.ts'
import han from './han.ts'
import hearth from './hearth.ts'
import ow from './ow.ts'
import stone from './stone.ts'
import wanderers from './wanderers.ts'
import yxs from './yxs.ts'

export { findCardEmblem } from './cards.ts'
export { PLACES } from './places.ts'

/** The appearance of each character. In the imported files, a key can list several characters. */
const APPEARANCES = new Map(
  [boss, grid, gwent, han, hearth, ow, stone, wanderers, yxs].flatMap(Object.entries<string>).flatMap(([ids, appearance]) => ids.split(' ').map((id) => [id, appearance] as const)),
)

/** Returns the appearance of a character. By default, versions such as `re_caocao` look like `caocao`. */
export const findAppearance = (id: string) => APPEARANCES.get(id) ?? APPEARANCES.get(getPersonId(id))
