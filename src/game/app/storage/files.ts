/** The installed files, where a shell gives access to them. In a plain browser none of this exists. */
import { isSecureUrl } from '../../../shell/urls.ts'
import { folderOf } from '../../../shell/staging.ts'
import type { Shell } from '../../../shell/shell.ts'

declare global {
  interface Game extends Partial<FileOperations> {}
  interface Lib {
    /** What only a desktop window has. */
    node?: { fs?: Shell['files']; debug?: () => void; [service: string]: any }
  }
}

type Failed = (error: unknown) => void
type Progress = (loaded: number, total?: number) => void

/** A download arrives beside its place, so that a good old file outlives a failure. What a closed page leaves, the next start takes away. */
const fetchInto = async (files: Shell['files'], address: string, path: string, onprogress?: Progress): Promise<void> => {
  const draft = path + '.part'
  void game.changeList('brokenFile', draft, true)
  try {
    await files.download(address, draft, onprogress)
    await files.move(draft, path)
  } catch (error) {
    await files.remove(draft).catch(() => {})
    throw error
  } finally {
    void game.changeList('brokenFile', draft, false)
  }
}

export const bytesOf = async (data: string | Uint8Array | Blob): Promise<Uint8Array> => {
  if (typeof data === 'string') return new TextEncoder().encode(data)
  return data instanceof Blob ? new Uint8Array(await data.arrayBuffer()) : data
}

const operationsOf = ({ files, folder }: Shell) => {
  const isDesktop = folder !== undefined
  return {
    /** Fetches a file from an address or the update source; "nodev" takes the one of this version. */
    download(url: string, path: string, onsuccess?: () => void, onerror?: Failed, dev?: string, onprogress?: Progress): void {
      const address = encodeURI(url.startsWith('http') ? url : get.url(dev) + url)
      const fetchFile = async (): Promise<void> => {
        if (!isSecureUrl(address)) throw new Error(`${address} is not secure`)
        await files.makeFolder(folderOf(path))
        await fetchInto(files, address, path, onprogress)
      }
      void fetchFile().then(onsuccess, (error) => onerror?.(Object.assign(Object(error), { source: address })))
    },
    readFile(path: string, callback: (data: Uint8Array) => void, onerror?: Failed): void {
      void files.read(path).then(callback, onerror)
    },
    writeFile(data: string | Uint8Array | Blob, path: string, name: string, callback?: (error?: unknown) => void): void {
      void bytesOf(data)
        .then((bytes) => files.write(`${path}/${name}`, bytes))
        .then(() => callback?.(), callback)
    },
    removeFile(path: string, callback?: () => void): void {
      void files
        .remove(path)
        .catch(() => {})
        .then(callback)
    },
    /** Names of folders and of files. A desktop leaves out those that begin with "." or "_". */
    getFileList(path: string, callback: (folders: string[], files: string[]) => void): void {
      void files.list(path).then(
        (entries) => {
          const listed = isDesktop ? entries.filter(({ name }) => !/^[._]/.test(name)) : entries.sort((a, b) => (a.name < b.name ? -1 : 1))
          const names = (areFolders: boolean): string[] => listed.filter(({ isFolder }) => isFolder === areFolders).map(({ name }) => name)
          callback(names(true), names(false))
        },
        () => callback([], []),
      )
    },
    /** Makes the folders of one or more paths; with `file` the last part of each is a file's name. */
    ensureDirectory(list: string | string[], callback: () => void, file?: boolean): void {
      const make = async (): Promise<void> => {
        for (const path of [list].flat()) {
          const needed = file ? folderOf(path) : path
          if (needed) await files.makeFolder(needed)
        }
      }
      void make().then(callback, console.error)
    },
  }
}

type FileOperations = ReturnType<typeof operationsOf>

export const installFiles = (shell: Shell): void => void Object.assign(game, operationsOf(shell))
