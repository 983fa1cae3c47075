/** Random numbers for effects and ids. They do not use `Math.random`, so that a seeded game is the same with and without effects. */

let randomState = Date.now() | 0

/** Returns a number from 0 to below 1. */
export const randomFraction = (): number => {
  randomState = (randomState + 0x6d2b79f5) | 0
  let mixed = Math.imul(randomState ^ (randomState >>> 15), 1 | randomState)
  mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
}

/** Returns an integer from `lowest` to `highest`, both included. */
export const randomInt = (lowest: number, highest: number): number => lowest + Math.floor(randomFraction() * (highest - lowest + 1))
