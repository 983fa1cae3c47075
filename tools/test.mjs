// Checks and tests everything: npm test. With words only the tests whose paths contain them: npm test -- ganglie
import { startVitest } from 'vitest/node'
import { check } from './check.mjs'
import { getChromium } from './chromium.mjs'

getChromium()
const words = process.argv.slice(2)
const checks = words.length ? [] : check()
const vitest = await startVitest('test', words, { watch: false })
const results = await checks
for (const module of vitest.state.getTestModules())
  for (const test of module.children.allTests()) results.push(test.result().state !== 'failed')
const broken = vitest.state.getUnhandledErrors().length + vitest.state.getTestModules().filter((module) => module.errors().length).length
await vitest.close()

const failed = results.filter((passed) => !passed).length + broken
console.log(`\n${results.length - failed + broken} passed, ${failed} failed`)
process.exit(failed ? 1 : 0)
