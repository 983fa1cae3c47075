/**
 * Caches for the AI. Nothing on the table changes while the AI makes a choice, so most values only have to be computed once per choice.
 */
import { define } from '../../base/define.ts'
import { memoize } from '../../base/memoize.ts'

declare global {
  interface Ai extends Of<typeof methods> {}
  interface Seat {
    /** The values that `cachePerSeat()` has cached for this seat, and the choices in which they were computed. */
    _answers?: { answer: any; askedIn: number }[]
  }
}

let choices = 0
/** The number of the running choice, or 0 if there is none. */
let current = 0

/** Runs a choice of the AI, or any other code that does not change the table, with caching. */
export const withChoiceCache = (choose: () => void): void => {
  const outer = current
  current = ++choices
  try {
    choose()
  } finally {
    current = outer
  }
}

/** Caches one value per choice. `ask` gets the previous value. */
const cachePerChoice = <T>(ask: (last?: T) => T): (() => T) => {
  let answer: T
  let askedIn = 0
  return () => {
    if (!current || askedIn !== current) {
      answer = ask(answer)
      askedIn = current
    }
    return answer
  }
}

const methods = {
  /** Returns an object in which modes can cache their own values for the running choice. */
  choiceCache: cachePerChoice((): Record<string, any> => ({})),
}
define(ai, methods)

let questions = 0

/** Caches one value per seat and choice. It must not depend on what is selected. */
export const cachePerSeat = <T>(ask: (seat: Player, last?: T) => T): ((seat: Player) => T) => {
  const number = questions++
  return (seat) => {
    const known = ((seat._answers ??= [])[number] ??= { answer: undefined, askedIn: 0 })
    if (!current || known.askedIn !== current) {
      known.answer = ask(seat, known.answer)
      known.askedIn = current
    }
    return known.answer
  }
}

/** Caches one value per pair of seats and choice. */
export const cachePerPair = <T>(ask: (seat: Player, other: Player) => T): ((seat: Player, other: Player) => T) => {
  const answersOf = cachePerSeat(() => new Map<Player, T>())
  return (seat, other) => {
    if (!current) return ask(seat, other)
    const answers = answersOf(seat)
    let answer = answers.get(other)
    if (answer === undefined) answers.set(other, (answer = ask(seat, other)))
    return answer
  }
}

const isSame = (list: string[], other: string[]): boolean => {
  if (list.length !== other.length) return false
  for (let i = 0; i < list.length; i++) if (list[i] !== other[i]) return false
  return true
}

/** The skills that all seats have. Returns the same array until they change. */
const globalSkills = cachePerChoice<string[]>((last) => (last && isSame(last, lib.skill.global) ? last : lib.skill.global.slice()))

/** The skills of a seat, and the values that were computed from them. */
interface SkillCache {
  own: string[]
  others: string[]
  answers: any[]
}
let cachedCount = 0

/** Two caches: without and with hidden skills. They are cleared when the skills change. */
const skillCaches = [false, true].map((hidden) =>
  cachePerSeat<SkillCache>((seat, last) => {
    const own = seat.getSkills(hidden)
    const others = globalSkills()
    if (last && last.others === others && isSame(last.own, own)) return last
    return { own, others, answers: Array(cachedCount) }
  }),
)

/**
 * Caches a value that only depends on the skills of a seat, until these change. The returned function includes hidden skills if `hidden` is
 * set, and leaves out the skills that all seats have if `global` is false.
 */
export const cachePerSkills = <T>(read: (skills: string[]) => T): ((seat: Player, hidden?: unknown, global?: unknown) => T) => {
  const alone = cachedCount++
  const together = cachedCount++
  return (seat, hidden, global = true) => {
    const { own, others, answers } = skillCaches[hidden ? 1 : 0](seat)
    return (answers[global ? together : alone] ??= read(game.expandSkills(global ? [...own, ...others] : own.slice())))
  }
}

/** Like `cachePerSkills()`, for a value that also depends on a name, such as the name of a tag. */
export const cachePerSkillsAndName = <T>(
  find: (skills: string[], name: string) => T,
): ((seat: Player, name: string, hidden?: unknown, global?: unknown) => T) => {
  const findersOf = cachePerSkills((skills) => memoize((name) => find(skills, name)))
  return (seat, name, hidden, global) => findersOf(seat, hidden, global)(name)
}
