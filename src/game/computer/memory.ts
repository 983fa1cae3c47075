/**
 * While a computer seat makes up its mind nothing at the table moves. What it asks about a seat it asks once: the answer
 * holds until it has chosen.
 */
let choices = 0
/** The number of the choice that is being made; 0 when none is. */
let current = 0

/** Runs the choice of a computer seat. */
export const think = <T>(choose: (about: T) => void, about: T): void => {
  current = ++choices
  try {
    choose(about)
  } finally {
    current = 0
  }
}

/** A question about a seat whose answer no selection changes. */
export const remember = <T>(ask: (seat: Player) => T): ((seat: Player) => T) => {
  const answers = new WeakMap<Player, { choice: number; answer: T }>()
  return (seat) => {
    if (!current) return ask(seat)
    const known = answers.get(seat)
    if (known?.choice === current) return known.answer
    const answer = ask(seat)
    if (known) {
      known.choice = current
      known.answer = answer
    } else answers.set(seat, { choice: current, answer })
    return answer
  }
}

const same = (one: string[], other: string[]): boolean => {
  if (one.length !== other.length) return false
  for (let i = 0; i < one.length; i++) if (one[i] !== other[i]) return false
  return true
}

const skillsNow = remember((seat) => seat.getSkills())

const nobodys: string[] = []
let everybodys: string[] = []
let lookedIn = 0

/** The skills of everybody: the same list for as long as none comes or goes. */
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
  const known = new WeakMap<Player, { own: string[]; everybody: string[]; answer: T }>()
  return remember((seat) => {
    const own = hidden ? seat.getSkills(true) : skillsNow(seat)
    const everybody = global ? everybodysNow() : nobodys
    const last = known.get(seat)
    if (last?.everybody === everybody && same(last.own, own)) return last.answer
    const answer = read(game.expandSkills([...own, ...everybody]))
    known.set(seat, { own, everybody, answer })
    return answer
  })
}
