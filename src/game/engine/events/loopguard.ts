/** Stops infinite loops in extensions, which would freeze the page. `page/parser.ts` adds a call of this guard to every loop. */
import { InfiniteLoopError } from './errors.ts'

const TIMEOUT_MS = 5000
/** How many iterations run between two readings of the clock, because reading it is slow. */
const CHECK_INTERVAL = 100

/** The ids of loops that were stopped before. If they run again, they are stopped immediately. */
const endless = new Set<number>()

/** The iterations of all loops together. An outer loop with few iterations thus also notices the time that its inner loops take. */
let iterations = 0
let now = 0

/** How often the page could run other tasks. A loop that only awaits finished values does not let other tasks run. */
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
