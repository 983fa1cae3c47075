// Writes files atomically: a page or another build never reads an incomplete file.
import { mkdirSync, renameSync, writeFileSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'

/** Calls `prepare` with a temporary path, and then renames the new file to `path`. */
export const moveAtomic = (path, prepare) => {
  const folder = dirname(path)
  mkdirSync(folder, { recursive: true })
  // Begin the temporary name with "~", so that file lists ignore the file.
  const temporary = join(folder, `~${process.pid}-${basename(path)}`)
  prepare(temporary)
  renameSync(temporary, path)
}

export const writeAtomic = (path, data) => moveAtomic(path, (temporary) => writeFileSync(temporary, data))
