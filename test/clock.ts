/** Replaces the page's clock with one that jumps from timer to timer, so that the delays of a game take no real time. */
import { clock } from './harness.ts'

type Timer = { at: number; run(): void; every?: number }
type Callback = (...args: unknown[]) => void

const FRAME_MS = 16
const timers = new Map<number, Timer>()
let now = Date.now()
let lastId = 0

const addTimer = (run: () => void, delay: unknown, every?: number): number => {
  timers.set(++lastId, { at: now + (Number(delay) || 0), run, every })
  return lastId
}
const removeTimer = (id?: number): void => void timers.delete(id!)

Date.now = () => now
Object.assign(window, {
  setTimeout: (run: Callback, delay?: number, ...args: unknown[]) => addTimer(() => run(...args), delay),
  setInterval: (run: Callback, delay = 0, ...args: unknown[]) => addTimer(() => run(...args), delay, Math.max(delay, 1)),
  clearTimeout: removeTimer,
  clearInterval: removeTimer,
  // Hidden pages get no animation frames.
  requestAnimationFrame: (run: Callback) => (document.hidden ? 0 : addTimer(() => run(now), FRAME_MS)),
  cancelAnimationFrame: removeTimer,
})

const findNextTimer = (): [id: number, timer: Timer] | undefined => {
  let first: [id: number, timer: Timer] | undefined
  for (const entry of timers) if (!first || entry[1].at < first[1].at) first = entry
  return first
}

clock.tick = () => {
  const entry = findNextTimer()
  if (!entry) return false
  const [id, timer] = entry
  now = Math.max(now, timer.at)
  if (timer.every) timer.at = now + timer.every
  else timers.delete(id)
  timer.run()
  return true
}
clock.pass = (ms) => {
  const end = now + ms
  for (let entry = findNextTimer(); entry && entry[1].at <= end; entry = findNextTimer()) clock.tick()
  now = end
}
clock.drop = () => {
  for (const [id, { at, every }] of timers) if (every || at > now + FRAME_MS) timers.delete(id)
}
