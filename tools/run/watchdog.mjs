// Ends the test run if a test never finishes. A page in an endless loop cannot be stopped in another way.
import { relative } from 'node:path'

/** Maximum time until the next test finishes. Must be longer than the timeout of any test. */
const TIMEOUT_MS = 300_000

export const createWatchdog = () => {
  const running = new Set()
  let timer
  const restartTimer = () => {
    clearTimeout(timer)
    if (!running.size) return
    timer = setTimeout(() => {
      console.error(`No test has finished for ${TIMEOUT_MS / 1000} seconds. One of these files does not end:`)
      for (const file of running) console.error(relative('.', file))
      process.exit(1)
    }, TIMEOUT_MS)
  }
  return {
    onTestModuleStart({ moduleId }) {
      running.add(moduleId)
      restartTimer()
    },
    onTestCaseResult: restartTimer,
    onTestModuleEnd({ moduleId }) {
      running.delete(moduleId)
      restartTimer()
    },
  }
}
