/** File access of the desktop app. */
import { createWriteStream } from 'node:fs'
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises'
import { join, normalize, sep } from 'node:path'
import { Readable } from 'node:stream'
import { pipeline } from 'node:stream/promises'
import { isSecureUrl } from '../urls.ts'
import type { Files } from '../shell.ts'

const PROGRESS_INTERVAL_MS = 200
const MAX_REDIRECTS = 10

/** Requests a file and follows redirects, except from https to http. */
const requestFile = async (address: string, redirects = 0): Promise<Response> => {
  if (!isSecureUrl(address)) throw new Error(`${address} is not secure`)
  const response = await fetch(address, { headers: { 'User-Agent': 'AppleWebkit' }, redirect: 'manual' })
  const location = response.headers.get('Location')
  if (response.ok || !location || redirects === MAX_REDIRECTS) return response
  const next = new URL(location, address)
  if (next.protocol === 'http:' && new URL(address).protocol === 'https:')
    throw new Error(`${address} redirects to ${next}, which is not secure`)
  return requestFile(next.href, redirects + 1)
}

export const createLocalFiles = (root: string): Files => {
  /** Returns the full path of a file. Throws outside the app's folder, because extensions must not access other files. */
  const resolvePath = (path: string): string => {
    const full = normalize(join(root, path))
    if (full !== normalize(root) && !full.startsWith(normalize(root + sep))) throw new Error(`${path} is outside the app's folder`)
    return full
  }
  return {
    read: async (path) => readFile(resolvePath(path)),
    write: async (path, data) => writeFile(resolvePath(path), data),
    move: async (from, to) => rename(resolvePath(from), resolvePath(to)),
    remove: async (path) => rm(resolvePath(path), { recursive: true }),
    list: async (folder) => {
      const entries = await readdir(resolvePath(folder), { withFileTypes: true })
      return Promise.all(
        entries.map(async (entry) => ({
          name: entry.name,
          isFolder: entry.isDirectory(),
          size: entry.isFile() ? (await stat(join(resolvePath(folder), entry.name))).size : 0,
        })),
      )
    },
    makeFolder: async (path) => void (await mkdir(resolvePath(path), { recursive: true })),
    download: async (address, path, onprogress) => {
      const response = await requestFile(address)
      if (!response.ok || !response.body) throw new Error(`${address} returned status ${response.status}`)
      const target = createWriteStream(resolvePath(path))
      const report = setInterval(() => onprogress?.(target.bytesWritten), PROGRESS_INTERVAL_MS)
      try {
        await pipeline(Readable.fromWeb(response.body as never), target)
      } finally {
        clearInterval(report)
      }
    },
  }
}
