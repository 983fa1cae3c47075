/** Stops infinite loops in extensions, which would freeze the page. `page/parser.ts` adds a call of this guard to every loop. */
import { InfiniteLoopError } from './errors.ts'

const TIMEOUT_MS = 5000
/** The number of iterations between two looks at the clock, which are slow. */
const CHECK_INTERVAL = 1000

/** The ids of loops that were stopped before. They get no more time. */
const endless = new Set<number>()

window.tavrik_loop = (id) => {
  let iterations = 0
  let began: number | undefined
  return () => {
    if (++iterations % CHECK_INTERVAL) return
    const now = performance.now()
    began ??= now
    if (now - began < TIMEOUT_MS && !endless.has(id)) return
    endless.add(id)
    throw new InfiniteLoopError()
  }
}

declare global {
  interface Window {
    tavrik_loop(id: number): () => void
  }
}
