/** Who looks how, and which emblem stands for which card. The plan looks it up here, so a changed line redraws one picture. */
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

/** A key may hold several ids. */
const CASTS = new Map(
  [boss, grid, gwent, han, hearth, ow, stone, wanderers, yxs].flatMap(Object.entries<string>).flatMap(([ids, cast]) => ids.split(' ').map((id) => [id, cast] as const)),
)

/** A version without a line of its own looks like the person. */
export const castOf = (id: string) => CASTS.get(id) ?? CASTS.get(personOf(id))
