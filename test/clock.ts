/** Replaces the page's clock with one that jumps from timer to timer, so that the delays of a game take no real time. */
import { clock } from './harness.ts'

type Timer = { at: number; run(): void; every?: number }
type Work = (...args: unknown[]) => void

const FRAME_MS = 16
const timers = new Map<number, Timer>()
let now = Date.now()
let lastId = 0

const add = (run: () => void, delay: unknown, every?: number): number => {
  timers.set(++lastId, { at: now + (Number(delay) || 0), run, every })
  return lastId
}
const remove = (id?: number): void => void timers.delete(id!)

Date.now = () => now
Object.assign(window, {
  setTimeout: (run: Work, delay?: number, ...args: unknown[]) => add(() => run(...args), delay),
  setInterval: (run: Work, delay = 0, ...args: unknown[]) => add(() => run(...args), delay, Math.max(delay, 1)),
  clearTimeout: remove,
  clearInterval: remove,
  // A hidden page has no frames.
  requestAnimationFrame: (run: Work) => (document.hidden ? 0 : add(() => run(now), FRAME_MS)),
  cancelAnimationFrame: remove,
})

const next = (): [id: number, timer: Timer] | undefined => {
  let first: [id: number, timer: Timer] | undefined
  for (const entry of timers) if (!first || entry[1].at < first[1].at) first = entry
  return first
}

clock.tick = () => {
  const entry = next()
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
  for (let entry = next(); entry && entry[1].at <= end; entry = next()) clock.tick()
  now = end
}
clock.drop = () => {
  for (const [id, { at, every }] of timers) if (every || at > now + FRAME_MS) timers.delete(id)
}
