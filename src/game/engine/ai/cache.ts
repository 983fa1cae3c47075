/**
 * While a computer seat makes up its mind nothing at the table moves. What it asks about a seat it asks once: the answer
 * holds until it has chosen.
 */
import { define } from '../../base/define.ts'
import { memoize } from '../../base/memoize.ts'

declare global {
  interface Ai extends Of<typeof methods> {}
  interface Seat {
    /** By question: what was answered when it was last asked about this seat, and in which choice that was. */
    _answers?: { answer: any; askedIn: number }[]
  }
}

let choices = 0
/** The number of the choice that is being made; 0 when none is. */
let current = 0

/** Runs the choice of a computer seat, or anything else that only looks at the table. */
export const withChoiceCache = (choose: () => void): void => {
  const outer = current
  current = ++choices
  try {
    choose()
  } finally {
    current = outer
  }
}

/** A question about the table as a whole. It may still have a use for its last answer. */
const rememberTable = <T>(ask: (last?: T) => T): (() => T) => {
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
  /** Where a mode keeps what it finds out about the table in this choice, by names of its own. */
  choiceCache: rememberTable((): Record<string, any> => ({})),
}
define(ai, methods)

let questions = 0

/** The same about a seat. No selection may change the answer. */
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

/** The same about a seat and another one. */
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

/** The skills of everybody: the same list for as long as nothing has come or gone. */
const everybodys = rememberTable<string[]>((last) => (last && isSame(last, lib.skill.global) ? last : lib.skill.global.slice()))

/** The skills of a seat and of everybody, and what was read in them. */
interface Known {
  own: string[]
  others: string[]
  answers: any[]
}
let readings = 0

/** Without and with concealed ones: what is known goes when they are others. */
const knownOf = [false, true].map((hidden) =>
  cachePerSeat<Known>((seat, last) => {
    const own = seat.getSkills(hidden)
    const others = everybodys()
    if (last && last.others === others && isSame(last.own, own)) return last
    return { own, others, answers: Array(readings) }
  }),
)

/**
 * What the skills of a seat, with their companions, say about something: read anew only when they are others. Concealed ones
 * count with `hidden`, those of everybody unless `global` is false.
 */
export const cachePerSkills = <T>(read: (skills: string[]) => T): ((seat: Player, hidden?: unknown, global?: unknown) => T) => {
  const alone = readings++
  const together = readings++
  return (seat, hidden, global = true) => {
    const { own, others, answers } = knownOf[hidden ? 1 : 0](seat)
    return (answers[global ? together : alone] ??= read(game.expandSkills(global ? [...own, ...others] : own.slice())))
  }
}

/** The same where it depends on a name, such as that of a tag: each name is looked up when it first comes. */
export const cachePerSkillsAndName = <T>(
  find: (skills: string[], name: string) => T,
): ((seat: Player, name: string, hidden?: unknown, global?: unknown) => T) => {
  const findersOf = cachePerSkills((skills) => memoize((name) => find(skills, name)))
  return (seat, name, hidden, global) => findersOf(seat, hidden, global)(name)
}
