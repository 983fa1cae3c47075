/**
 * While a computer seat makes up its mind nothing at the table moves. What it asks about a seat it asks once: the answer
 * holds until it has chosen, and is forgotten then.
 */
const memories: Map<Player, unknown>[] = []
let thinking = false

/** Runs the choice of a computer seat. */
export const think = <T>(choose: (about: T) => void, about: T): void => {
  thinking = true
  try {
    choose(about)
  } finally {
    thinking = false
    for (const memory of memories) memory.clear()
  }
}

/** A question about a seat whose answer no selection changes. */
export const remember = <T extends {}>(ask: (seat: Player) => T): ((seat: Player) => T) => {
  const memory = new Map<Player, T>()
  memories.push(memory)
  return (seat) => {
    if (!thinking) return ask(seat)
    let answer = memory.get(seat)
    if (answer === undefined) memory.set(seat, (answer = ask(seat)))
    return answer
  }
}

const same = (one: string[], other: string[]): boolean => one.length === other.length && one.every((skill, i) => skill === other[i])

const skillsNow = remember((seat) => seat.getSkills())

const nobodys: string[] = []

/**
 * What the skills of a seat and of everybody, with their companions, say about something: read anew only when they are others.
 * `hidden` counts concealed skills too, and without `global` those of everybody do not count.
 */
export const rememberSkills = <T extends {}>(read: (skills: string[]) => T, hidden = false, global = true): ((seat: Player) => T) => {
  const known = new WeakMap<Player, { own: string[]; everybody: string[]; answer: T }>()
  return remember((seat) => {
    const own = hidden ? seat.getSkills(true) : skillsNow(seat)
    const everybody = global ? lib.skill.global : nobodys
    const last = known.get(seat)
    if (last && same(last.own, own) && same(last.everybody, everybody)) return last.answer
    const answer = read(game.expandSkills([...own, ...everybody]))
    known.set(seat, { own, everybody: everybody.slice(), answer })
    return answer
  })
}
