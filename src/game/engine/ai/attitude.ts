/** The attitude of seats towards each other: above 0 for friends, below 0 for enemies. */
import { define } from '../../base/define.ts'
import { cachePerPair } from './cache.ts'

declare global {
  interface Get {
    /** Defined by the mode. Returns 6 for a normal ally, -6 for a normal enemy, and up to 10 for the closest ally. */
    rawAttitude?(from: Player, to: Player): number
  }
  interface Status {
    /** True while `modAttitudeFrom` or `modAttitudeTo` runs, so that they do not call themselves. */
    tempnofake?: boolean
    ai: {
      /** Functions that override attitudes. `rawAttitude()` of the mode must call them. */
      customAttitude?: ((from: Player, to: Player) => number | void)[]
      [key: string]: any
    }
  }
}

/** The attitude before `modAttitudeFrom` and `modAttitudeTo` change it. */
const getBaseAttitude = cachePerPair((from: Player, to: Player): number => {
  const attitude = get.rawAttitude ? get.rawAttitude(from, to) : 0
  const actual = from.isMad() ? -attitude : attitude
  return actual > 0 && to.isMad() ? Number(to.identity === 'zhu') : actual
})

const modifyAttitude = (from: Player, to: Player, attitude: number): number => {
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
    return modifyAttitude(from, to, getBaseAttitude(from, to))
  },
  sgnAttitude(from: Player | undefined, to: Player | undefined): number {
    return get.sgn(get.attitude(from, to))
  },
  /** Returns the attitude of the choosing seat towards `to`. By default, the AI uses this as the value of a target. */
  attitude2(to: Player): number {
    return get.attitude(_status.event.player, to)
  },
  /** Returns the strategy of AI renegades: a number from 1 to 6, which the player can choose in the options. */
  aiStrategy(): number {
    return Number(/^ai_strategy_([1-6])$/.exec(get.config('ai_strategy'))?.[1] ?? 1)
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
