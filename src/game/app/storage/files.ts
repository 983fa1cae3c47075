/** File access, where a shell provides it. A plain browser has none of these functions. */
import { isSecureUrl } from '../../../shell/urls.ts'
import { getParentFolder } from '../../../shell/staging.ts'
import type { Shell } from '../../../shell/shell.ts'

declare global {
  interface Game extends Partial<FileOperations> {}
  interface Lib {
    /** File access and developer tools. Only available in the desktop app. */
    node?: { fs?: Shell['files']; debug?: () => void; [service: string]: any }
  }
}

type OnError = (error: unknown) => void
type OnProgress = (loaded: number, total?: number) => void

/** Downloads a file under a temporary name, so that a failure keeps the old file. The next start deletes unfinished downloads. */
const downloadFile = async (files: Shell['files'], url: string, path: string, onprogress?: OnProgress): Promise<void> => {
  const partial = path + '.part'
  void game.changeList('brokenFile', partial, true)
  try {
    await files.download(url, partial, onprogress)
    await files.move(partial, path)
  } catch (error) {
    await files.remove(partial).catch(() => {})
    throw error
  } finally {
    void game.changeList('brokenFile', partial, false)
  }
}

export const readBytes = async (data: string | Uint8Array | Blob): Promise<Uint8Array> => {
  if (typeof data === 'string') return new TextEncoder().encode(data)
  return data instanceof Blob ? new Uint8Array(await data.arrayBuffer()) : data
}

const createFileOperations = ({ files, folder }: Shell) => {
  const isDesktop = folder !== undefined
  return {
    /** Downloads a file from a URL or the update source. If `dev` is "nodev", downloads the file of this version, not the newest one. */
    download(url: string, path: string, onsuccess?: () => void, onerror?: OnError, dev?: string, onprogress?: OnProgress): void {
      const fullUrl = encodeURI(url.startsWith('http') ? url : get.url(dev) + url)
      const fetchFile = async (): Promise<void> => {
        if (!isSecureUrl(fullUrl)) throw new Error(`Not a secure URL: ${fullUrl}`)
        await files.makeFolder(getParentFolder(path))
        await downloadFile(files, fullUrl, path, onprogress)
      }
      void fetchFile().then(onsuccess, (error) => onerror?.(Object.assign(Object(error), { source: fullUrl })))
    },
    readFile(path: string, callback: (data: Uint8Array) => void, onerror?: OnError): void {
      void files.read(path).then(callback, onerror)
    },
    writeFile(data: string | Uint8Array | Blob, path: string, name: string, callback?: (error?: unknown) => void): void {
      void readBytes(data)
        .then((bytes) => files.write(`${path}/${name}`, bytes))
        .then(() => callback?.(), callback)
    },
    removeFile(path: string, callback?: () => void): void {
      void files
        .remove(path)
        .catch(() => {})
        .then(callback)
    },
    /** Lists the names of folders and files. On a desktop, names that begin with "." or "_" are skipped. */
    getFileList(path: string, callback: (folders: string[], files: string[]) => void): void {
      void files.list(path).then(
        (entries) => {
          const listed = isDesktop ? entries.filter(({ name }) => !/^[._]/.test(name)) : entries.sort((a, b) => (a.name < b.name ? -1 : 1))
          const listNames = (areFolders: boolean): string[] =>
            listed.filter(({ isFolder }) => isFolder === areFolders).map(({ name }) => name)
          callback(listNames(true), listNames(false))
        },
        () => callback([], []),
      )
    },
    /** Creates folders. If `file` is true, the paths are those of files, and their parent folders are created. */
    ensureDirectory(list: string | string[], callback: () => void, file?: boolean): void {
      const createFolders = async (): Promise<void> => {
        for (const path of [list].flat()) {
          const needed = file ? getParentFolder(path) : path
          if (needed) await files.makeFolder(needed)
        }
      }
      void createFolders().then(callback, console.error)
    },
  }
}

type FileOperations = ReturnType<typeof createFileOperations>

export const installFileOperations = (shell: Shell): void => void Object.assign(game, createFileOperations(shell))
