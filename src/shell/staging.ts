/** Files that belong together are fetched beside the installed ones, checked, and take their place only when all have come. */
import type { Checksums } from './manifests.ts'
import type { Files } from './shell.ts'

/** Names all files of a whole draft. It is there before the first of them is moved. */
const CONTENTS = '~contents'

/** It names the version: as long as it is the old one, the update is offered again. */
export const UPDATE_RECORD = 'game/update.js'

export const folderOf = (path: string): string => path.slice(0, Math.max(0, path.lastIndexOf('/')))

const sumOf = async (bytes: Uint8Array): Promise<string> => {
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', bytes as BufferSource))
  return Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('')
}

export class Staging {
  readonly #files: Files
  readonly #folder: string

  /** Its folder's name begins with "~", which no manifest lists. */
  constructor(files: Files, name: string) {
    this.#files = files
    this.#folder = '~' + name
  }
  /** Where a file waits. */
  pathOf(path: string): string {
    return `${this.#folder}/${path}`
  }
  read(path: string): Promise<Uint8Array> {
    return this.#files.read(this.pathOf(path))
  }
  /** Whether a file has come, and is the one that was published. */
  isComplete(path: string, sums: Checksums): Promise<boolean> {
    return this.read(path)
      .then(sumOf)
      .then(
        (sum) => sum === sums[path],
        () => false,
      )
  }
  /** When this is cut short, `finish` goes on with it at the next start. */
  async commit(paths: string[]): Promise<void> {
    const ordered = paths.toSorted((a, b) => Number(a === UPDATE_RECORD) - Number(b === UPDATE_RECORD))
    await this.#files.write(this.pathOf(CONTENTS), new TextEncoder().encode(JSON.stringify(ordered)))
    await this.finish()
  }
  /** Moves in what is left of a draft that had come whole, if there is one. */
  async finish(): Promise<void> {
    const paths: string[] | void = await this.read(CONTENTS)
      .then((bytes) => JSON.parse(new TextDecoder().decode(bytes)))
      .catch(() => {})
    if (!paths) return
    for (const folder of new Set(paths.map(folderOf))) await this.#files.makeFolder(folder)
    for (const path of paths)
      await this.#files.move(this.pathOf(path), path).catch(async (error) => {
        // One that is not there has been moved before.
        if (await this.read(path).then(Boolean, () => false)) throw error
      })
    await this.discard()
  }
  discard(): Promise<void> {
    return this.#files.remove(this.#folder).catch(() => {})
  }
}
