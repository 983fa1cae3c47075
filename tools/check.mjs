// Types, lint rules and format: npm run check
// With words only some of the types: npm run check -- packs identity
import { execFile } from 'node:child_process'
import { readdirSync } from 'node:fs'

/** Each check takes several cores and much memory. */
const AT_ONCE = 3

/** Modes type the same member differently, so each has a type check, and a tsconfig.json, of its own. */
const modes = readdirSync('src/mode').filter((name) => !name.endsWith('.ts'))

const TYPES = {
  packs: ['Types', 'typescript/bin/tsc'],
  ...Object.fromEntries(modes.map((mode) => [mode, [`Types of the mode ${mode}`, 'typescript/bin/tsc', '-p', `src/mode/${mode}`]])),
}
const ALWAYS = [
  ['Lint rules', 'oxlint/bin/oxlint'],
  ['Format (npm run format)', 'oxfmt/bin/oxfmt', '--check'],
]

const run = ([name, program, ...args]) =>
  new Promise((resolve) => {
    execFile(process.execPath, [`node_modules/${program}`, ...args], { maxBuffer: Infinity }, (error, stdout, stderr) => {
      if (error) console.log(`${name}: failed\n${stdout}${stderr}`)
      else console.log(`${name}: passed`)
      resolve(!error)
    })
  })

/** Prints each result as it comes, and answers for each check whether it passed. */
export const check = async (words = Object.keys(TYPES)) => {
  const waiting = [...words.map((word) => TYPES[word]), ...ALWAYS]
  const passed = []
  const work = async () => {
    while (waiting.length) passed.push(await run(waiting.shift()))
  }
  await Promise.all(Array.from({ length: AT_ONCE }, work))
  return passed
}

if (process.argv[1] === import.meta.filename) {
  const words = process.argv.slice(2)
  const unknown = words.filter((word) => !Object.hasOwn(TYPES, word))
  if (unknown.length) console.log(`No type check is named ${unknown.join(', ')}. There are: ${Object.keys(TYPES).join(', ')}`)
  process.exitCode = unknown.length || (await check(words.length ? words : undefined)).includes(false) ? 1 : 0
}
