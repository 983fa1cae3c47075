// Checks types, lint rules, format, and references to ids that nothing defines: npm run check
// To check the types of the packs and of one mode only: npm run check -- packs identity
import { execFile } from 'node:child_process'
import { readdirSync } from 'node:fs'

/** Each check needs several cores and much memory. */
const MAX_PARALLEL_CHECKS = 3

/** Each mode has its own type check and tsconfig.json, because modes can declare the same member with different types. */
const modes = readdirSync('src/mode', { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map(({ name }) => name)

const TSC = 'node_modules/typescript/bin/tsc'
const TYPE_CHECKS = {
  packs: ['Types', TSC],
  ...Object.fromEntries(modes.map((mode) => [mode, [`Types of the mode ${mode}`, TSC, '-p', `src/mode/${mode}`]])),
}
const DANGLING_CHECK = ['Ids that nothing defines', 'tools/dangling.mjs']
const LINT_AND_FORMAT = [
  ['Lint rules', 'node_modules/oxlint/bin/oxlint'],
  ['Format (npm run format)', 'node_modules/oxfmt/bin/oxfmt', '--check'],
]

const runCheck = ([name, program, ...args]) =>
  new Promise((resolve) => {
    execFile(process.execPath, [program, ...args], { maxBuffer: Infinity }, (error, stdout, stderr) => {
      if (error) console.log(`${name}: failed\n${stdout}${stderr}`)
      else console.log(`${name}: passed`)
      resolve(!error)
    })
  })

/** Runs the checks and prints their results. Returns an array that contains `true` for each check that passed. */
export const check = async (parts = []) => {
  const remaining = [
    ...(parts.length ? parts.map((part) => TYPE_CHECKS[part]) : [...Object.values(TYPE_CHECKS), DANGLING_CHECK]),
    ...LINT_AND_FORMAT,
  ]
  const passed = []
  const runNextChecks = async () => {
    while (remaining.length) passed.push(await runCheck(remaining.shift()))
  }
  await Promise.all(Array.from({ length: MAX_PARALLEL_CHECKS }, runNextChecks))
  return passed
}

if (process.argv[1] === import.meta.filename) {
  const parts = process.argv.slice(2)
  const unknown = parts.filter((part) => !Object.hasOwn(TYPE_CHECKS, part))
  if (unknown.length) console.log(`Unknown: ${unknown.join(', ')}. Choose from: ${Object.keys(TYPE_CHECKS).join(', ')}`)
  process.exitCode = unknown.length || (await check(parts)).includes(false) ? 1 : 0
}
