/**
 * While a computer seat makes up its mind nothing at the table moves. What it asks about a seat it asks once: the answer
 * holds until it has chosen.
 */
import { define } from '../define.ts'

declare global {
  interface Ai extends Methods {}
  interface Seat {
    /** By question: the choice in which it was last asked about this seat, and what was answered then. */
    _asked?: number[]
    _answers?: any[]
  }
}

let choices = 0
/** The number of the choice that is being made; 0 when none is. */
let current = 0

/** Runs the choice of a computer seat, or anything else that only looks at the table. */
export const think = <T>(choose: (about: T) => void, about: T): void => {
  const outer = current
  current = ++choices
  try {
    choose(about)
  } finally {
    current = outer
  }
}

let notes: Record<string, any> = {}
let notedIn = 0

const methods = {
  /** What was found out about the table as a whole in this choice, by names of the finder's own. */
  notes(): Record<string, any> {
    if (!current || notedIn !== current) {
      notes = {}
      notedIn = current
    }
    return notes
  },
}
define(ai, methods)
type Methods = typeof methods

let questions = 0

/** A question about a seat whose answer no selection changes. The answer that it had last may still be of use. */
const question = <T>(ask: (seat: Player, last: T | undefined) => T): ((seat: Player) => T) => {
  const number = questions++
  return (seat) => {
    const asked = (seat._asked ??= [])
    const answers: T[] = (seat._answers ??= [])
    if (current && asked[number] === current) return answers[number]
    const answer = ask(seat, answers[number])
    // Questions that are first asked out of turn must not leave gaps: lists with gaps are slow.
    while (asked.length <= number) {
      asked.push(0)
      answers.push(undefined!)
    }
    asked[number] = current
    return (answers[number] = answer)
  }
}

export const remember: <T>(ask: (seat: Player) => T) => (seat: Player) => T = question

/** The same of a seat and another one. */
export const rememberPair = <T>(ask: (seat: Player, other: Player) => T): ((seat: Player, other: Player) => T) => {
  const answersOf = question(() => new Map<Player, T>())
  return (seat, other) => {
    if (!current) return ask(seat, other)
    const answers = answersOf(seat)
    let answer = answers.get(other)
    if (answer === undefined) answers.set(other, (answer = ask(seat, other)))
    return answer
  }
}

const same = (one: string[], other: string[]): boolean => {
  if (one.length !== other.length) return false
  for (let i = 0; i < one.length; i++) if (one[i] !== other[i]) return false
  return true
}

/** The skills of a seat, without and with concealed ones: the same list for as long as none comes or goes. */
const skillsOf = [undefined, true].map((hidden) =>
  question<string[]>((seat, last) => {
    const skills = seat.getSkills(hidden)
    return last && same(last, skills) ? last : skills
  }),
)

const nobodys: string[] = []
let everybodys: string[] = []
let lookedIn = 0

/** The same of everybody's skills. */
const everybodysNow = (): string[] => {
  const { global } = lib.skill
  if (!current || lookedIn !== current) {
    if (!same(everybodys, global)) everybodys = global.slice()
    lookedIn = current
  }
  return everybodys
}

/**
 * What the skills of a seat and of everybody, with their companions, say about something: read anew only when they are others.
 * `hidden` counts concealed skills too, and without `global` those of everybody do not count.
 */
export const rememberSkills = <T>(read: (skills: string[]) => T, hidden = false, global = true): ((seat: Player) => T) => {
  const skillsNow = skillsOf[hidden ? 1 : 0]
  const known = question<{ own: string[]; everybody: string[]; answer: T }>((seat, last) => {
    const own = skillsNow(seat)
    const everybody = global ? everybodysNow() : nobodys
    if (last?.own === own && last.everybody === everybody) return last
    return { own, everybody, answer: read(game.expandSkills([...own, ...everybody])) }
  })
  return (seat) => known(seat).answer
}
