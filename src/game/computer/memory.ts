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
export const think = (choose: () => void): void => {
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
  notes: rememberTable((): Record<string, any> => ({})),
}
define(ai, methods)
type Methods = typeof methods

let questions = 0

/** The same about a seat. No selection may change the answer. */
export const remember = <T>(ask: (seat: Player, last?: T) => T): ((seat: Player) => T) => {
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

/** The same about a seat and another one. */
export const rememberPair = <T>(ask: (seat: Player, other: Player) => T): ((seat: Player, other: Player) => T) => {
  const answersOf = remember(() => new Map<Player, T>())
  return (seat, other) => {
    if (!current) return ask(seat, other)
    const answers = answersOf(seat)
    let answer = answers.get(other)
    if (answer === undefined) answers.set(other, (answer = ask(seat, other)))
    return answer
  }
}

/** The last list for as long as nothing has come or gone. */
const unlessChanged = (last: string[] | undefined, now: string[]): string[] => {
  if (last?.length !== now.length) return now.slice()
  for (let i = 0; i < now.length; i++) if (last[i] !== now[i]) return now.slice()
  return last
}

/** The skills of a seat, without and with concealed ones. */
const skillsOf = [false, true].map((hidden) => remember<string[]>((seat, last) => unlessChanged(last, seat.getSkills(hidden))))
const skillsOfAll = rememberTable<string[]>((last) => unlessChanged(last, lib.skill.global))
const none: string[] = []

/**
 * What the skills of a seat and of everybody, with their companions, say about something: read anew only when they are others.
 * `hidden` counts concealed skills too, and without `global` those of everybody do not count.
 */
export const rememberSkills = <T>(read: (skills: string[]) => T, hidden = false, global = true): ((seat: Player) => T) => {
  const ownSkills = skillsOf[hidden ? 1 : 0]
  const known = remember<{ own: string[]; everybody: string[]; answer: T }>((seat, last) => {
    const own = ownSkills(seat)
    const everybody = global ? skillsOfAll() : none
    if (last?.own === own && last.everybody === everybody) return last
    return { own, everybody, answer: read(game.expandSkills([...own, ...everybody])) }
  })
  return (seat) => known(seat).answer
}
