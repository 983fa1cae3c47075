/** Creates random numbers from a text, so that the same text always gives the same picture. */

export interface Random {
  (): number
  pick<T>(list: readonly T[]): T
  range(low: number, high: number): number
}

export function createRandom(text: string): Random {
  let state = 2166136261
  for (const glyph of text) state = Math.imul(state ^ glyph.codePointAt(0)!, 16777619)
  const next = () => {
    state = (state + 0x6d2b79f5) | 0
    let bits = Math.imul(state ^ (state >>> 15), 1 | state)
    bits = (bits + Math.imul(bits ^ (bits >>> 7), 61 | bits)) ^ bits
    return ((bits ^ (bits >>> 14)) >>> 0) / 4294967296
  }
  // Skip the first numbers, which are almost the same for similar texts.
  next()
  next()
  return Object.assign(next, {
    pick: <T>(list: readonly T[]) => list[Math.floor(next() * list.length)],
    range: (low: number, high: number) => low + (high - low) * next(),
  })
}
