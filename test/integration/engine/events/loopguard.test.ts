import { beforeEach, expect, test, vi } from 'vitest'
import '../../../page.ts'
import { clock } from '../../../harness.ts'

let currentTime = 0
const advanceTime = (ms: number): void => void (currentTime += ms)

/** Runs a guarded loop. If the guard stops the loop, returns the number of completed iterations. */
const runGuardedLoop = (id: number, iterations: number, body: () => void): number | undefined => {
  const pass = window.tavrik_loop(id)
  for (let i = 0; i < iterations; i++) {
    try {
      pass()
    } catch {
      return i
    }
    body()
  }
}

beforeEach(() => void vi.spyOn(performance, 'now').mockImplementation(() => currentTime))

test('a loop is stopped after it has frozen the page for 5 seconds', () => {
  expect(runGuardedLoop(1, 1e6, () => advanceTime(1))).toBeLessThan(6000)
  expect(runGuardedLoop(2, 100, () => runGuardedLoop(3, 1000, () => advanceTime(1)))).toBeLessThan(8)
})

test('a loop is not stopped if it is short, or if it lets other tasks run', () => {
  expect(runGuardedLoop(4, 100, () => runGuardedLoop(5, 10, () => advanceTime(1)))).toBeUndefined()
  expect(runGuardedLoop(6, 1000, () => (advanceTime(100), clock.pass(0)))).toBeUndefined()
})
