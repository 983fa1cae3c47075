/** Caches for the AI. Nothing on the table changes while the AI makes a choice, so most values only have to be computed once per choice. */
import { define } from '../../base/define.ts'
import { memoize } from '../../base/memoize.ts'

declare global {
  interface Ai extends Of<typeof aiMethods> {}
  interface Seat {
    /** The values that `cachePerSeat()` has cached for this seat, and the choices in which they were computed. */
    _answers?: { answer: any; askedIn: number }[]
  }
}

let choiceCount = 0
/** The number of the running choice, or 0 if there is none. */
let currentChoice = 0

/** Enables the caches of the AI while `choose` runs, which must not change the table. */
export const withChoiceCache = (choose: () => void): void => {
  const outer = currentChoice
  currentChoice = ++choiceCount
  try {
    choose()
  } finally {
    currentChoice = outer
  }
}

/** Returns a function that runs `compute` only once per choice of the AI. `compute` gets the value from the previous choice. */
const cachePerChoice = <T>(compute: (last?: T) => T): (() => T) => {
  let answer: T
  let askedIn = 0
  return () => {
    if (!currentChoice || askedIn !== currentChoice) {
      answer = compute(answer)
      askedIn = currentChoice
    }
    return answer
  }
}

const aiMethods = {
  /** Returns an object in which modes can cache their own values for the running choice. */
  choiceCache: cachePerChoice((): Record<string, any> => ({})),
}
define(ai, aiMethods)

let seatFunctionCount = 0

/** Caches one value for each seat during a choice. The value must not depend on what is selected. */
export const cachePerSeat = <T>(compute: (seat: Player, last?: T) => T): ((seat: Player) => T) => {
  const index = seatFunctionCount++
  return (seat) => {
    const known = ((seat._answers ??= [])[index] ??= { answer: undefined, askedIn: 0 })
    if (!currentChoice || known.askedIn !== currentChoice) {
      known.answer = compute(seat, known.answer)
      known.askedIn = currentChoice
    }
    return known.answer
  }
}

/** Caches one value for each pair of seats during a choice. */
export const cachePerPair = <T>(compute: (seat: Player, other: Player) => T): ((seat: Player, other: Player) => T) => {
  const getValuesByTarget = cachePerSeat(() => new Map<Player, T>())
  return (seat, other) => {
    if (!currentChoice) return compute(seat, other)
    const answers = getValuesByTarget(seat)
    let answer = answers.get(other)
    if (answer === undefined) answers.set(other, (answer = compute(seat, other)))
    return answer
  }
}

const hasSameItems = (list: string[], other: string[]): boolean => {
  if (list.length !== other.length) return false
  for (let i = 0; i < list.length; i++) if (list[i] !== other[i]) return false
  return true
}

/** Returns the skills that all seats have. The array stays the same object until these change. */
const getGlobalSkills = cachePerChoice<string[]>((last) => (last && hasSameItems(last, lib.skill.global) ? last : lib.skill.global.slice()))

/** The skills of a seat, and the values that were computed from them. */
interface SkillCache {
  own: string[]
  others: string[]
  answers: any[]
}
let skillFunctionCount = 0

/** Two caches for each seat: without and with hidden skills. A cache is cleared when the skills change. */
const skillCaches = [false, true].map((hidden) =>
  cachePerSeat<SkillCache>((seat, last) => {
    const own = seat.getSkills(hidden)
    const others = getGlobalSkills()
    if (last && last.others === others && hasSameItems(last.own, own)) return last
    return { own, others, answers: Array(skillFunctionCount) }
  }),
)

/**
 * Caches a value that only depends on the skills of a seat, until these change. The returned function includes hidden skills if `hidden` is
 * set, and leaves out the skills that all seats have if `global` is false.
 */
export const cachePerSkills = <T>(read: (skills: string[]) => T): ((seat: Player, hidden?: unknown, global?: unknown) => T) => {
  const alone = skillFunctionCount++
  const together = skillFunctionCount++
  return (seat, hidden, global = true) => {
    const { own, others, answers } = skillCaches[hidden ? 1 : 0](seat)
    return (answers[global ? together : alone] ??= read(game.expandSkills(global ? [...own, ...others] : own.slice())))
  }
}

/** Like `cachePerSkills()`, for a value that also depends on a name, such as the name of a tag. */
export const cachePerSkillsAndName = <T>(
  find: (skills: string[], name: string) => T,
): ((seat: Player, name: string, hidden?: unknown, global?: unknown) => T) => {
  const getMemoizedSearch = cachePerSkills((skills) => memoize((name) => find(skills, name)))
  return (seat, name, hidden, global) => getMemoizedSearch(seat, hidden, global)(name)
}
