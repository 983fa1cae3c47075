/** Random numbers for effects and ids. They do not use `Math.random`, so that a seeded game is the same with and without effects. */
let state = Date.now() | 0

/** Returns a number from 0 to below 1. */
export const chance = (): number => {
  state = (state + 0x6d2b79f5) | 0
  let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
  mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
}

/** Returns an integer from `lowest` to `highest`, both included. */
export const randomInt = (lowest: number, highest: number): number => lowest + Math.floor(chance() * (highest - lowest + 1))
