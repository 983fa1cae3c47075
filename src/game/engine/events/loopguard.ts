/** Stops infinite loops in extensions, which would freeze the page. `page/parser.ts` adds a call of this guard to every loop. */
import { InfiniteLoopError } from './errors.ts'

const LOOP_TIMEOUT_MS = 5000
/** How many iterations run between two readings of the clock, because reading it is slow. */
const ITERATIONS_PER_CLOCK_READING = 100

/** The ids of loops that were stopped before. If they run again, they are stopped immediately. */
const stoppedLoops = new Set<number>()

/** The iterations of all loops together. An outer loop with few iterations thus also notices the time that its inner loops take. */
let totalIterations = 0
let currentTime = 0

/** How often the page could run other tasks. A loop that only awaits finished values does not let other tasks run. */
let taskSwitches = 0
let isTaskQueued = false

const readClock = (): void => {
  currentTime = performance.now()
  if (isTaskQueued) return
  isTaskQueued = true
  setTimeout(() => {
    isTaskQueued = false
    taskSwitches++
  })
}

window.tavrik_loop = (id) => {
  let lastReading = currentTime
  let began = 0
  let pausesBefore = -1
  return () => {
    if (!(++totalIterations % ITERATIONS_PER_CLOCK_READING)) readClock()
    if (currentTime === lastReading) return
    lastReading = currentTime
    if (taskSwitches !== pausesBefore) {
      pausesBefore = taskSwitches
      began = currentTime
    } else if (currentTime - began > LOOP_TIMEOUT_MS || stoppedLoops.has(id)) {
      stoppedLoops.add(id)
      throw new InfiniteLoopError()
    }
  }
}

declare global {
  interface Window {
    tavrik_loop(id: number): () => void
  }
}
