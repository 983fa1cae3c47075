// Runs all checks and tests: npm test
// To run only some tests, add a word from their path or code: npm test -- liuye
import { readdirSync, readFileSync } from 'node:fs'
import { startVitest } from 'vitest/node'
import { check } from './check.mjs'
import { ensureChromium } from './run/chromium.mjs'

ensureChromium()
const files = readdirSync('test', { recursive: true }).filter((file) => file.endsWith('.test.ts'))
const words = process.argv.slice(2).flatMap((word) => {
  if (files.some((path) => path.includes(word))) return [word]
  const filesWithWord = files.filter((path) => readFileSync(`test/${path}`, 'utf8').includes(word))
  return filesWithWord.length ? filesWithWord : [word]
})
const checks = words.length ? [] : check()
const vitest = await startVitest('test', words, { watch: false })
const results = await checks
for (const module of vitest.state.getTestModules())
  for (const test of module.children.allTests()) results.push(test.result().state !== 'failed')
const errorsOutsideTests =
  vitest.state.getUnhandledErrors().length + vitest.state.getTestModules().filter((module) => module.errors().length).length
await vitest.close()

const failed = results.filter((passed) => !passed).length + errorsOutsideTests
console.log(`\n${results.length - failed + errorsOutsideTests} passed, ${failed} failed`)
process.exit(failed ? 1 : 0)
