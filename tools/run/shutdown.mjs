// A program that npm has started ends with it, and with its terminal.
import { execFileSync } from 'node:child_process'

/** How often npm is looked for, in milliseconds. */
const PERIOD = 1000

/** The process that must live on, where npm has started this one. */
const findNpm = () => {
  if (!process.env.npm_lifecycle_event || process.platform === 'win32') return undefined
  const [parent, name] = execFileSync('ps', ['-o', 'ppid=,comm=', '-p', process.ppid], { encoding: 'utf8' }).trim().split(/\s+/)
  // Most shells stand between npm and its program, others give way to it.
  return /sh$/.test(name) ? Number(parent) : process.ppid
}

/** However it is told to end: at once, and with the browsers that it has started. */
export const exitWithTerminal = () => {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit())
  let npm
  try {
    npm = findNpm()
  } catch {
    // A system without `ps` passes on what it can.
  }
  if (!npm) return
  // npm tells its shell to end, but not what that has started.
  const look = setInterval(() => {
    try {
      process.kill(npm, 0)
    } catch {
      process.exit()
    }
  }, PERIOD)
  look.unref()
}
