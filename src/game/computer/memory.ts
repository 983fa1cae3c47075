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
