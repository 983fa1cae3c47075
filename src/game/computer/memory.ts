/**
 * While a computer seat makes up its mind nothing at the table moves. What it asks about a seat it asks once: the answer
 * holds until it has chosen.
 */
import { define } from '../define.ts'
import { oncePerName } from '../once.ts'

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
const ownSkills = [false, true].map((hidden) => remember<string[]>((seat, last) => unlessChanged(last, seat.getSkills(hidden))))
const everybodys = rememberTable<string[]>((last) => unlessChanged(last, lib.skill.global))
const none: string[] = []

/**
 * What the skills of a seat, with their companions, say about something: read anew only when they are others. Concealed ones
 * count with `hidden`, those of everybody unless `global` is false.
 */
export const rememberSkills = <T>(read: (skills: string[]) => T): ((seat: Player, hidden?: unknown, global?: unknown) => T) => {
  const ask = (hidden: number, global: boolean): ((seat: Player) => { answer: T }) =>
    remember<{ own: string[]; others: string[]; answer: T }>((seat, last) => {
      const own = ownSkills[hidden](seat)
      const others = global ? everybodys() : none
      if (last?.own === own && last.others === others) return last
      return { own, others, answer: read(game.expandSkills([...own, ...others])) }
    })
  const alone = [ask(0, false), ask(1, false)]
  const together = [ask(0, true), ask(1, true)]
  return (seat, hidden, global = true) => (global ? together : alone)[hidden ? 1 : 0](seat).answer
}

/** The same where it depends on a name, such as that of a tag: each name is looked up when it first comes. */
export const rememberSkillsFor = <T>(
  find: (skills: string[], name: string) => T,
): ((seat: Player, name: string, hidden?: unknown, global?: unknown) => T) => {
  const findersOf = rememberSkills((skills) => oncePerName((name) => find(skills, name)))
  return (seat, name, hidden, global) => findersOf(seat, hidden, global)(name)
}
