/** Stops infinite loops in extensions, which would freeze the page. `page/parser.ts` adds a call of this guard to every loop. */
import { InfiniteLoopError } from './errors.ts'

const LOOP_TIMEOUT_MS = 5000
/** The clock is only read after this many iterations, because reading it is slow. */
const ITERATIONS_PER_CLOCK_READING = 100

/** The ids of loops that were stopped before. If they run again, they are stopped immediately. */
const stoppedLoops = new Set<number>()

/** Counts the iterations of all loops together, because an outer loop can take long with only a few iterations. */
let totalIterations = 0
let currentTime = 0

/** Counts how often the page could run other tasks. A loop that lets other tasks run does not freeze the page. */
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
  let switchesBefore = -1
  return () => {
    if (!(++totalIterations % ITERATIONS_PER_CLOCK_READING)) readClock()
    if (currentTime === lastReading) return
    lastReading = currentTime
    if (taskSwitches !== switchesBefore) {
      switchesBefore = taskSwitches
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
