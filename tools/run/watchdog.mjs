// Ends a test run that a test holds up for ever: a page in an endless loop can neither be asked nor stopped.
import { relative } from 'node:path'

/** Longer than any test may take: the others end by themselves. */
const TIMEOUT = 300_000

export const endless = () => {
  const running = new Set()
  let alarm
  const progress = () => {
    clearTimeout(alarm)
    if (!running.size) return
    alarm = setTimeout(() => {
      console.error(`No test has ended for ${TIMEOUT / 1000} seconds. One of these goes on without end:`)
      for (const file of running) console.error(relative('.', file))
      process.exit(1)
    }, TIMEOUT)
  }
  return {
    onTestModuleStart({ moduleId }) {
      running.add(moduleId)
      progress()
    },
    onTestCaseResult: progress,
    onTestModuleEnd({ moduleId }) {
      running.delete(moduleId)
      progress()
    },
  }
}
