// Checks and tests everything: npm test. Words after it pick the test files whose paths contain them.
import { startVitest } from 'vitest/node'
import { check } from './check.mjs'
import { getChromium } from './chromium.mjs'

getChromium()
const checks = check()
const vitest = await startVitest('test', process.argv.slice(2), { watch: false })
const results = await checks
for (const module of vitest.state.getTestModules())
  for (const test of module.children.allTests()) results.push(test.result().state !== 'failed')
const broken = vitest.state.getUnhandledErrors().length + vitest.state.getTestModules().filter((module) => module.errors().length).length
await vitest.close()

const failed = results.filter((passed) => !passed).length + broken
console.log(`\n${results.length - failed + broken} passed, ${failed} failed`)
process.exit(failed ? 1 : 0)
