/** Chance for what is only seen and heard, and for ids. The game's own random numbers are not spent on it: a game goes on the same without it. */
let state = Date.now() | 0

/** From 0 to below 1. */
export const chance = (): number => {
  state = (state + 0x6d2b79f5) | 0
  let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
  mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
}

/** A whole number from the lowest to the highest, these included. */
export const randomInt = (lowest: number, highest: number): number => lowest + Math.floor(chance() * (highest - lowest + 1))
