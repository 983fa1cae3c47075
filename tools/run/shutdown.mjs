// Ends programs that would otherwise continue after their terminal closes.
import { execFileSync } from 'node:child_process'

const CHECK_INTERVAL_MS = 1000

/** Returns the process id of npm if it has started this program. */
const findNpm = () => {
  if (!process.env.npm_lifecycle_event || process.platform === 'win32') return undefined
  const [parent, name] = execFileSync('ps', ['-o', 'ppid=,comm=', '-p', process.ppid], { encoding: 'utf8' }).trim().split(/\s+/)
  // There may be a shell between npm and this program. Then npm is the parent of the shell.
  return /sh$/.test(name) ? Number(parent) : process.ppid
}

/** Ends this program when its terminal closes or npm ends. `process.exit` also closes the browsers that the program has started. */
export const exitWithTerminal = () => {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit())
  let npm
  try {
    npm = findNpm()
  } catch {
    // Some systems have no `ps`. There, the program ends only on signals.
  }
  if (!npm) return
  // This program gets no signal when npm ends, so check whether npm is still running.
  const timer = setInterval(() => {
    try {
      process.kill(npm, 0)
    } catch {
      process.exit()
    }
  }, CHECK_INTERVAL_MS)
  timer.unref()
}
