// Types, lint rules, format and ids that nothing defines: npm run check
// With words only some of the types: npm run check -- packs identity
import { execFile } from 'node:child_process'
import { readdirSync } from 'node:fs'

/** Each check takes several cores and much memory. */
const AT_ONCE = 3

/** Modes type the same member differently, so each has a type check, and a tsconfig.json, of its own. */
const modes = readdirSync('src/mode', { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map(({ name }) => name)

const TSC = 'node_modules/typescript/bin/tsc'
const TYPES = {
  packs: ['Types', TSC],
  ...Object.fromEntries(modes.map((mode) => [mode, [`Types of the mode ${mode}`, TSC, '-p', `src/mode/${mode}`]])),
}
const DANGLING = ['Ids that nothing defines', 'tools/dangling.mjs']
const ALWAYS = [
  ['Lint rules', 'node_modules/oxlint/bin/oxlint'],
  ['Format (npm run format)', 'node_modules/oxfmt/bin/oxfmt', '--check'],
]

const run = ([name, program, ...args]) =>
  new Promise((resolve) => {
    execFile(process.execPath, [program, ...args], { maxBuffer: Infinity }, (error, stdout, stderr) => {
      if (error) console.log(`${name}: failed\n${stdout}${stderr}`)
      else console.log(`${name}: passed`)
      resolve(!error)
    })
  })

/** Prints each result as it comes, and answers for each check whether it passed. */
export const check = async (words = []) => {
  const waiting = [...(words.length ? words.map((word) => TYPES[word]) : [...Object.values(TYPES), DANGLING]), ...ALWAYS]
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
  process.exitCode = unknown.length || (await check(words)).includes(false) ? 1 : 0
}
