/** Stops infinite loops in extensions, which would freeze the page. `page/parser.ts` adds a call of this guard to every loop. */
import { InfiniteLoopError } from './errors.ts'

const TIMEOUT_MS = 5000
/** The number of iterations between two looks at the clock, which are slow. */
const CHECK_INTERVAL = 100

/** The ids of loops that were stopped before. They get no more time. */
const endless = new Set<number>()

/** Shared by all loops, so that a loop with few iterations also notices the time that its inner loops take. */
let iterations = 0
let now = 0

/** Increases when the page has had time for other tasks. Until then, it is frozen, even if the loop awaits something. */
let turn = 0
let isTurnPending = false

const readClock = (): void => {
  now = performance.now()
  if (isTurnPending) return
  isTurnPending = true
  setTimeout(() => {
    isTurnPending = false
    turn++
  })
}

window.tavrik_loop = (id) => {
  let last = now
  let began: number | undefined
  let beganIn = turn
  return () => {
    if (!(++iterations % CHECK_INTERVAL)) readClock()
    if (now === last) return
    last = now
    if (began === undefined || turn !== beganIn) [began, beganIn] = [now, turn]
    else if (now - began > TIMEOUT_MS || endless.has(id)) {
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
