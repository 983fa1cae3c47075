/** What seats think of each other: above 0 a friend, below 0 an enemy. */
import { define } from '../../base/define.ts'
import { cachePerPair } from './cache.ts'

declare global {
  interface Get {
    /** Supplied by the mode: 6 for an ordinary ally, -6 for an ordinary enemy, up to 10 for the strongest ties. */
    rawAttitude?(from: Player, to: Player): number
  }
  interface Status {
    /** Set while a seat's rewriters run: attitudes that they ask for are not rewritten. */
    tempnofake?: boolean
    ai: {
      /** Content that overrides attitudes; the mode's hook honours it. */
      customAttitude?: ((from: Player, to: Player) => number | void)[]
      [key: string]: any
    }
  }
}

/** What a seat thinks of another, by itself. */
const feeling = cachePerPair((from: Player, to: Player): number => {
  const attitude = get.rawAttitude ? get.rawAttitude(from, to) : 0
  const turned = from.isMad() ? -attitude : attitude
  return turned > 0 && to.isMad() ? Number(to.identity === 'zhu') : turned
})

const rewritten = (from: Player, to: Player, attitude: number): number => {
  const { modAttitudeFrom } = from.ai
  const { modAttitudeTo } = to.ai
  if (_status.tempnofake || (!modAttitudeFrom && !modAttitudeTo)) return attitude
  _status.tempnofake = true
  try {
    if (modAttitudeFrom) attitude = modAttitudeFrom(from, to, attitude)
    return modAttitudeTo ? modAttitudeTo(from, to, attitude) : attitude
  } finally {
    _status.tempnofake = false
  }
}

const queries = {
  attitude(from: Player | undefined, to: Player | undefined): number {
    if (!from || !to) return 0
    return rewritten(from, to, feeling(from, to))
  },
  sgnAttitude(from: Player | undefined, to: Player | undefined): number {
    return get.sgn(get.attitude(from, to))
  },
  /** Of the seat that acts: how choices of targets are valued when nothing else is said. */
  attitude2(to: Player): number {
    return get.attitude(_status.event.player, to)
  },
  /** The behaviour of renegades that the player has chosen, 1 to 6. */
  aiStrategy(): number {
    return Number(/^ai_strategy_([1-6])$/.exec(get.config('ai_strategy'))?.[1] ?? 1)
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
