/** Caches for the AI. Nothing on the table changes while the AI makes a choice, so most values only have to be computed once per choice. */
import { define } from '../../base/define.ts'
import { memoize } from '../../base/memoize.ts'

declare global {
  interface Ai extends Of<typeof aiMethods> {}
  interface Seat {
    /** The values that `cachePerSeat()` has cached for this seat, and the number of the choice in which each was computed. */
    _cachedValues?: { value: any; choice: number }[]
  }
}

let choiceCount = 0
/** The number of the running choice, or 0 if there is none. */
let currentChoice = 0

/** Enables the caches of the AI while `choose` runs. `choose` must not change the table. */
export const withChoiceCache = (choose: () => void): void => {
  const outer = currentChoice
  currentChoice = ++choiceCount
  try {
    choose()
  } finally {
    currentChoice = outer
  }
}

/** Returns a function that runs `compute` only once per choice of the AI. `compute` receives its result from the previous choice. */
const cachePerChoice = <T>(compute: (last?: T) => T): (() => T) => {
  let value: T
  let computedInChoice = 0
  return () => {
    if (!currentChoice || computedInChoice !== currentChoice) {
      value = compute(value)
      computedInChoice = currentChoice
    }
    return value
  }
}

const aiMethods = {
  /** Returns an object in which modes can cache their own values for the running choice. */
  choiceCache: cachePerChoice((): Record<string, any> => ({})),
}
define(ai, aiMethods)

/** How many values each seat can cache: one for each call of `cachePerSeat()`. */
let seatValueCount = 0

/** Caches one value for each seat during a choice. The value must not depend on what is selected. */
export const cachePerSeat = <T>(compute: (seat: Player, last?: T) => T): ((seat: Player) => T) => {
  const index = seatValueCount++
  return (seat) => {
    const cached = ((seat._cachedValues ??= [])[index] ??= { value: undefined, choice: 0 })
    if (!currentChoice || cached.choice !== currentChoice) {
      cached.value = compute(seat, cached.value)
      cached.choice = currentChoice
    }
    return cached.value
  }
}

/** Caches one value for each pair of seats during a choice. */
export const cachePerPair = <T>(compute: (seat: Player, other: Player) => T): ((seat: Player, other: Player) => T) => {
  const getValuesByTarget = cachePerSeat(() => new Map<Player, T>())
  return (seat, other) => {
    if (!currentChoice) return compute(seat, other)
    const values = getValuesByTarget(seat)
    let value = values.get(other)
    if (value === undefined) values.set(other, (value = compute(seat, other)))
    return value
  }
}

const hasSameItems = (list: string[], other: string[]): boolean => {
  if (list.length !== other.length) return false
  for (let i = 0; i < list.length; i++) if (list[i] !== other[i]) return false
  return true
}

/** Returns the skills that all seats have. Until these change, every call returns the same array. */
const getGlobalSkills = cachePerChoice<string[]>((last) => (last && hasSameItems(last, lib.skill.global) ? last : lib.skill.global.slice()))

/** The skills of a seat, and the values that were computed from them. */
interface SkillCache {
  own: string[]
  global: string[]
  values: any[]
}
/** How many values a `SkillCache` can contain: two for each call of `cachePerSkills()`. */
let skillValueCount = 0

/** Two caches for each seat, one without and one with its hidden skills. A cache is cleared when these skills change. */
const skillCaches = [false, true].map((hidden) =>
  cachePerSeat<SkillCache>((seat, last) => {
    const own = seat.getSkills(hidden)
    const global = getGlobalSkills()
    if (last && last.global === global && hasSameItems(last.own, own)) return last
    return { own, global, values: Array(skillValueCount) }
  }),
)

/** Caches a value that only depends on the skills of a seat. By default, global skills are included and hidden skills are not. */
export const cachePerSkills = <T>(read: (skills: string[]) => T): ((seat: Player, hidden?: unknown, global?: unknown) => T) => {
  const indexWithoutGlobal = skillValueCount++
  const indexWithGlobal = skillValueCount++
  return (seat, hidden, global = true) => {
    const { own, global: globalSkills, values } = skillCaches[hidden ? 1 : 0](seat)
    const index = global ? indexWithGlobal : indexWithoutGlobal
    return (values[index] ??= read(game.expandSkills(global ? [...own, ...globalSkills] : own.slice())))
  }
}

/** Like `cachePerSkills()`, for a value that also depends on a name, such as the name of a tag. */
export const cachePerSkillsAndName = <T>(
  find: (skills: string[], name: string) => T,
): ((seat: Player, name: string, hidden?: unknown, global?: unknown) => T) => {
  const getMemoizedSearch = cachePerSkills((skills) => memoize((name) => find(skills, name)))
  return (seat, name, hidden, global) => getMemoizedSearch(seat, hidden, global)(name)
}
