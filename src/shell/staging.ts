/** A staging folder for downloads. The files are installed together, after all of them have been downloaded and checked. */
import type { Checksums } from './manifests.ts'
import type { Files } from './shell.ts'

/** Lists the files to install. Exists only after all of them have been downloaded. */
const CONTENTS_FILE = '~contents'

/** The file that contains the game's version. Installed last, so that an interrupted update is offered again. */
export const UPDATE_RECORD = 'game/update.js'

export const getParentFolder = (path: string): string => path.slice(0, Math.max(0, path.lastIndexOf('/')))

const getChecksum = async (bytes: Uint8Array): Promise<string> => {
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', bytes as BufferSource))
  return Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('')
}

export class Staging {
  readonly #files: Files
  readonly #folder: string

  /** The folder's name begins with "~", so that it differs from all paths in manifests. */
  constructor(files: Files, name: string) {
    this.#files = files
    this.#folder = '~' + name
  }
  getStagedPath(path: string): string {
    return `${this.#folder}/${path}`
  }
  read(path: string): Promise<Uint8Array> {
    return this.#files.read(this.getStagedPath(path))
  }
  /** Returns whether a file has been downloaded and has the published checksum. */
  isComplete(path: string, sums: Checksums): Promise<boolean> {
    return this.read(path)
      .then(getChecksum)
      .then(
        (sum) => sum === sums[path],
        () => false,
      )
  }
  /** Installs the files. If this is interrupted, `finish` continues at the next start. */
  async commit(paths: string[]): Promise<void> {
    const ordered = paths.toSorted((a, b) => Number(a === UPDATE_RECORD) - Number(b === UPDATE_RECORD))
    await this.#files.write(this.getStagedPath(CONTENTS_FILE), new TextEncoder().encode(JSON.stringify(ordered)))
    await this.finish()
  }
  /** Installs the staged files. Does nothing if the download is incomplete. */
  async finish(): Promise<void> {
    const paths: string[] | void = await this.read(CONTENTS_FILE)
      .then((bytes) => JSON.parse(new TextDecoder().decode(bytes)))
      .catch(() => {})
    if (!paths) return
    for (const folder of new Set(paths.map(getParentFolder))) await this.#files.makeFolder(folder)
    for (const path of paths)
      await this.#files.move(this.getStagedPath(path), path).catch(async (error) => {
        // Ignore the error if the file is no longer in the staging folder, because then it is already installed.
        if (await this.read(path).then(Boolean, () => false)) throw error
      })
    await this.discard()
  }
  discard(): Promise<void> {
    return this.#files.remove(this.#folder).catch(() => {})
  }
}
