/** The passes of a loop in the code of an extension: each asks here (`page/parser.ts`), for one that never ends would freeze the page. */
import { InfiniteLoopError } from './errors.ts'

/** Milliseconds: long work that ends is left alone. */
const TIMEOUT = 5000
/** The clock is looked at after so many passes. A loop that was broken off before goes no further. */
const SOME = 1000

const endless = new Set<number>()

window.tavrik_loop = (id) => {
  let passes = 0
  let began: number | undefined
  return () => {
    if (++passes % SOME) return
    const now = performance.now()
    began ??= now
    if (now - began < TIMEOUT && !endless.has(id)) return
    endless.add(id)
    throw new InfiniteLoopError()
  }
}

declare global {
  interface Window {
    tavrik_loop(id: number): () => void
  }
}
