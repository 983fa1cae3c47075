/** Downloads many files. A failed download does not stop the others. */
import { getParentFolder } from '../../../shell/staging.ts'
import { define } from '../../base/define.ts'

type DownloadArguments = [
  list: string[],
  onsuccess?: (remaining: number) => void,
  onerror?: (failure: any) => void,
  onfinish?: () => void,
  /** Returns the path under which a downloaded file is saved. */
  process?: ((path: string) => string) | null,
  dev?: string,
]

const MAX_PARALLEL_DOWNLOADS = 3
const DOWNLOAD_START_INTERVAL_MS = 200

const shortenPath = (path: string): string => {
  if (path.startsWith('theme')) return path.slice(6)
  return path.startsWith('image/skin') ? path.slice(11) : path.slice(path.lastIndexOf('/') + 1)
}

const downloadMethods = {
  /** Downloads a list of files, one after another. */
  multiDownload2(...[list, onsuccess, onerror, onfinish, process, dev]: DownloadArguments): void {
    const waiting = list.slice()
    const startNextDownload = (): void => {
      const path = waiting.shift()
      if (path === undefined) return onfinish?.()
      game.print(shortenPath(path))
      game.download!(
        path,
        process?.(path) ?? path,
        () => {
          onsuccess?.(waiting.length)
          startNextDownload()
        },
        (failure) => {
          onerror?.(failure)
          startNextDownload()
        },
        dev,
      )
    }
    startNextDownload()
  },
  /** Downloads a list of files, up to three at a time. */
  multiDownload(...[list, onsuccess, onerror, onfinish, process, dev]: DownloadArguments): void {
    if (lib.config.dev) game.print(get.url())
    if (list.length <= MAX_PARALLEL_DOWNLOADS) return game.multiDownload2(list, onsuccess, onerror, onfinish, process, dev)
    const part = Math.round(list.length / MAX_PARALLEL_DOWNLOADS)
    let running = MAX_PARALLEL_DOWNLOADS
    const finishDownload = (): void => {
      if (!--running) onfinish?.()
    }
    for (let i = 0; i < MAX_PARALLEL_DOWNLOADS; i++) {
      const chain = list.slice(i * part, i < MAX_PARALLEL_DOWNLOADS - 1 ? (i + 1) * part : undefined)
      setTimeout(() => game.multiDownload2(chain, onsuccess, onerror, finishDownload, process, dev), i * DOWNLOAD_START_INTERVAL_MS)
    }
  },
  /** Removes the paths of installed files from the array, then calls back. In the desktop app, empty files count as missing. */
  async checkFileList(paths: string[], proceed: () => void): Promise<void> {
    const { files } = window.shell ?? {}
    const present = new Set<string>()
    for (const folder of files ? new Set(paths.map(getParentFolder)) : [])
      for (const { name, size } of await files!.list(folder).catch(() => []))
        if (size > 0 || !lib.node) present.add(folder ? `${folder}/${name}` : name)
    paths.splice(0, Infinity, ...paths.filter((path) => !present.has(path)))
    proceed()
  },
}
define(game, downloadMethods)

declare global {
  interface Game extends Of<typeof downloadMethods> {}
}
