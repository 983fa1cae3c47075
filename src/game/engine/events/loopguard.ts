/** Stops infinite loops in extensions, which would freeze the page. `page/parser.ts` adds a call of this guard to every loop. */
import { InfiniteLoopError } from './errors.ts'

const TIMEOUT_MS = 5000
/** The number of iterations of all loops between two readings of the clock, which are slow. */
const CHECK_INTERVAL = 100

/** The ids of loops that were stopped before. They get no more time. */
const endless = new Set<number>()

/** Shared by all loops, so that a loop around long inner loops notices the time, although it has few iterations itself. */
let iterations = 0
let now = 0

/** The number of pauses in which the page could do something else. A loop that awaits a finished value makes no such pause. */
let pauses = 0
let isWaiting = false

const readClock = (): void => {
  now = performance.now()
  if (isWaiting) return
  isWaiting = true
  setTimeout(() => {
    isWaiting = false
    pauses++
  })
}

window.tavrik_loop = (id) => {
  let lastReading = now
  let began = 0
  let pausesBefore = -1
  return () => {
    if (!(++iterations % CHECK_INTERVAL)) readClock()
    if (now === lastReading) return
    lastReading = now
    if (pauses !== pausesBefore) {
      pausesBefore = pauses
      began = now
    } else if (now - began > TIMEOUT_MS || endless.has(id)) {
      endless.add(id)
      throw new InfiniteLoopError()
    }
  }
}

declare global {
  interface Window {
    tavrik_loop(id: number): () => void
  }
}
