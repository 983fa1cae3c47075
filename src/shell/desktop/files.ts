/** The installed files of a desktop program. */
import { createWriteStream } from 'node:fs'
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises'
import { join, normalize, sep } from 'node:path'
import { Readable } from 'node:stream'
import { pipeline } from 'node:stream/promises'
import { isSecureUrl } from '../urls.ts'
import type { Files } from '../shell.ts'

/** How often a download says how far it is. */
const REPORT = 200
const REDIRECTS = 10

/** No step of the way may be less secure than the first. */
const request = async (address: string, redirects = 0): Promise<Response> => {
  if (!isSecureUrl(address)) throw new Error(`${address} is not secure`)
  const response = await fetch(address, { headers: { 'User-Agent': 'AppleWebkit' }, redirect: 'manual' })
  const location = response.headers.get('Location')
  if (response.ok || !location || redirects === REDIRECTS) return response
  const next = new URL(location, address)
  if (next.protocol === 'http:' && new URL(address).protocol === 'https:') throw new Error(`${address} leads to ${next}`)
  return request(next.href, redirects + 1)
}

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
      const response = await request(address)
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
