// Types, lint rules and format, side by side: npm run check
import { execFile } from 'node:child_process'
import { readdirSync } from 'node:fs'

/** Modes type the same member differently, so each has a type check, and a tsconfig.json, of its own. */
const modes = readdirSync('src/mode')

const CHECKS = {
  Types: ['typescript/bin/tsc'],
  ...Object.fromEntries(modes.map((mode) => [`Types of the mode ${mode}`, ['typescript/bin/tsc', '-p', `src/mode/${mode}`]])),
  'Lint rules': ['oxlint/bin/oxlint'],
  'Format (npm run format)': ['oxfmt/bin/oxfmt', '--check'],
}

const run = ([name, [program, ...args]]) =>
  new Promise((resolve) => {
    execFile(process.execPath, [`node_modules/${program}`, ...args], { maxBuffer: Infinity }, (error, stdout, stderr) => {
      if (error) console.log(`${name}: failed\n${stdout}${stderr}`)
      else console.log(`${name}: passed`)
      resolve(!error)
    })
  })

/** Prints each result as it comes, and answers which checks passed. */
export const check = () => Promise.all(Object.entries(CHECKS).map(run))

if (process.argv[1] === import.meta.filename) process.exitCode = (await check()).includes(false) ? 1 : 0
