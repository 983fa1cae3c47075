// Files that are never met half written: by a page that loads, by a friend's browser, or by another build at the same moment.
import { mkdirSync, renameSync, writeFileSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'

/** Prepares a file beside its place, and then puts it there. No list of files names what begins with "~". */
export const moveAtomic = (path, prepare) => {
  const folder = dirname(path)
  mkdirSync(folder, { recursive: true })
  const draft = join(folder, `~${process.pid}-${basename(path)}`)
  prepare(draft)
  renameSync(draft, path)
}

export const writeAtomic = (path, data) => moveAtomic(path, (draft) => writeFileSync(draft, data))
