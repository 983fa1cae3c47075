/** The appearance of characters and the emblems of cards. After changing a line, only that picture is drawn again. */
import { personOf } from '../portrait/looks.ts'
import boss from './boss.ts'
import grid from './grid.ts'
import gwent from './gwent.ts'
import han from './han.ts'
import hearth from './hearth.ts'
import ow from './ow.ts'
import stone from './stone.ts'
import wanderers from './wanderers.ts'
import yxs from './yxs.ts'

export { emblemOfCard } from './cards.ts'
export { PLACES } from './places.ts'

/** A key can contain several ids. */
const CASTS = new Map(
  [boss, grid, gwent, han, hearth, ow, stone, wanderers, yxs].flatMap(Object.entries<string>).flatMap(([ids, cast]) => ids.split(' ').map((id) => [id, cast] as const)),
)

/** Returns the line for a character. A version of a person without its own line uses the line of the person. */
export const castOf = (id: string) => CASTS.get(id) ?? CASTS.get(personOf(id))
