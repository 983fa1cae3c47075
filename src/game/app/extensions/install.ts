/** Storing the files of an extension. Until all of them are there, an older version of it stays as it was. */
import { folderOf } from '../../../shell/draft.ts'
import type { Files } from '../../../shell/shell.ts'
import { keysLast } from '../storage/keys.ts'

type Entries = Record<string, Uint8Array>

/** Enters the extension in the settings, with the pictures that the database keeps, by file. When it fails, the old version stays. */
type Commit = (pictures: Record<string, string>) => Promise<void>

const MAIN = 'extension.js'

/** Writes into a folder beside the old one, reads everything again, and then moves file by file, the main script last. */
const writeFiles = async (files: Files, name: string, entries: Entries, commit: Commit): Promise<void> => {
  const draft = `extension/~${name}`
  const paths = Object.keys(entries).toSorted((a, b) => Number(a === MAIN) - Number(b === MAIN))
  try {
    for (const path of paths) {
      await files.makeFolder(folderOf(`${draft}/${path}`))
      await files.write(`${draft}/${path}`, entries[path])
      const written = await files.read(`${draft}/${path}`)
      if (written.length !== entries[path].length) throw new Error(`${path} was not written whole`)
    }
    await commit({})
    for (const path of paths) {
      await files.makeFolder(folderOf(`extension/${name}/${path}`))
      await files.move(`${draft}/${path}`, `extension/${name}/${path}`)
    }
  } finally {
    await files.remove(draft).catch(() => {})
  }
}

const dataAddress = (path: string, data: Uint8Array): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as string)
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(new Blob([data as BlobPart], { type: path.endsWith('.png') ? 'image/png' : 'image/jpeg' }))
  })

/** Without files the code lies in key-value storage and the pictures in the database. */
const storeHere = async (name: string, entries: Entries, commit: Commit): Promise<void> => {
  if (!keysLast()) throw new Error('There is no storage for its code')
  const key = `${lib.configprefix}extension_${name}`
  const before = localStorage.getItem(key)
  const pictures = lib.db ? Object.keys(entries).filter((path) => /\.(jpg|png)/.test(path)) : []
  const stored = await Promise.all(pictures.map(async (path) => [path, await dataAddress(path, entries[path])]))
  localStorage.setItem(key, new TextDecoder().decode(entries[MAIN]))
  try {
    await commit(Object.fromEntries(stored))
  } catch (error) {
    if (before === null) localStorage.removeItem(key)
    else localStorage.setItem(key, before)
    throw error
  }
}

/** Entries of systems and editors, which begin with "." or "_", stay out. */
export const storeExtension = async (name: string, entries: Entries, commit: Commit): Promise<void> => {
  if (_status.unsaved) throw new Error('Nothing is saved in this page')
  const own = Object.fromEntries(Object.entries(entries).filter(([path]) => !/^[._]/.test(path)))
  const { shell } = window
  if (!game.download || !shell) return storeHere(name, own, commit)
  await writeFiles(shell.files, name, own, commit)
  localStorage.removeItem(`${lib.configprefix}extension_${name}`)
}
