/** The installed files of a desktop program. */
import { createWriteStream } from 'node:fs'
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises'
import { join, normalize, sep } from 'node:path'
import { Readable } from 'node:stream'
import { pipeline } from 'node:stream/promises'
import type { Files } from './shell.ts'

/** How often a download says how far it is. */
const REPORT = 200

export const filesIn = (root: string): Files => {
  /** The page runs scripts that players install: none of them gets out of the program's folder. */
  const place = (path: string): string => {
    const full = normalize(join(root, path))
    if (full !== normalize(root) && !full.startsWith(normalize(root + sep))) throw new Error(`${path} lies outside the game`)
    return full
  }
  return {
    read: async (path) => readFile(place(path)),
    write: async (path, data) => writeFile(place(path), data),
    move: async (from, to) => rename(place(from), place(to)),
    remove: async (path) => rm(place(path), { recursive: true }),
    list: async (folder) => {
      const entries = await readdir(place(folder), { withFileTypes: true })
      return Promise.all(
        entries.map(async (entry) => ({
          name: entry.name,
          isFolder: entry.isDirectory(),
          size: entry.isFile() ? (await stat(join(place(folder), entry.name))).size : 0,
        })),
      )
    },
    makeFolder: async (path) => void (await mkdir(place(path), { recursive: true })),
    download: async (address, path, onprogress) => {
      const response = await fetch(address, { headers: { 'User-Agent': 'AppleWebkit' } })
      if (!response.ok || !response.body) throw new Error(`${address} answers ${response.status}`)
      const target = createWriteStream(place(path))
      const report = setInterval(() => onprogress?.(target.bytesWritten), REPORT)
      try {
        await pipeline(Readable.fromWeb(response.body as never), target)
      } finally {
        clearInterval(report)
      }
    },
  }
}
