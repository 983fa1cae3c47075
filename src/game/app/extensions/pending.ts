/**
 * A change of an extension is decided by one write to the settings. What follows from it may take longer than the page lives:
 * the settings say what is left to do, and the next start does that first.
 */
import type { Files } from '../../../shell/shell.ts'
import { shellReady } from '../../../shell/start/marker.ts'
import { isFolderName } from './settings.ts'

/**
 * Of a new version: its files were still being written ("draft"), or they lie beside the old ones.
 * Of a deleted extension: its code and its files are still there, or its code alone.
 */
export type PendingStep = NonNullable<Config['extensionInfo'][string]['unsettled']>

export const MAIN = 'extension.js'

/** Where code lies that came without a database. Browsers write key-value storage to the disk long after the database. */
export const codeKey = (name: string): string => `${lib.configprefix}extension_${name}`
/** Where the database has an extension's pictures, and its code. */
export const storedKey = (name: string, file: string): string => `extension-${name}:${file}`
export const folderOf = (name: string): string => 'extension/' + name
/** Where the files of a new version wait. */
export const stagingFolderOf = (name: string): string => 'extension/~' + name

/** The code of an extension that has no files. */
export const storedCode = async (name: string): Promise<string | null> => {
  const stored = await new Promise<string | null | undefined>((resolve) => game.getDB('image', storedKey(name, MAIN), resolve))
  return stored ?? localStorage.getItem(codeKey(name))
}

/** The main script comes last: what it needs is there then. */
const moveAll = async (files: Files, from: string, to: string): Promise<void> => {
  const entries = await files.list(from).catch(() => [])
  await files.makeFolder(to)
  for (const { name, isFolder } of entries.toSorted((a, b) => Number(a.name === MAIN) - Number(b.name === MAIN)))
    if (isFolder) await moveAll(files, `${from}/${name}`, `${to}/${name}`)
    else await files.move(`${from}/${name}`, `${to}/${name}`)
}

const STEPS: Record<PendingStep, (name: string, files?: Files) => Promise<unknown>> = {
  async draft(name, files) {
    await files?.remove(stagingFolderOf(name)).catch(() => {})
  },
  async files(name, files) {
    if (!files) throw new Error(`The files of ${name} are out of reach`)
    await moveAll(files, stagingFolderOf(name), folderOf(name))
    await files.remove(stagingFolderOf(name)).catch(() => {})
    localStorage.removeItem(codeKey(name))
  },
  async gone(name, files) {
    await STEPS.codegone(name)
    // What is gone already needs no removal.
    await files?.remove(folderOf(name)).catch(() => {})
  },
  async codegone(name) {
    localStorage.removeItem(codeKey(name))
    game.deleteDB('data', 'extension_' + name)
    for (const mode of lib.config.extensionInfo[name].mode ?? []) game.clearModeConfig(mode)
  },
}

/** Does what the last change of an extension has left to do. */
export const finishPending = async (name: string): Promise<void> => {
  const left = get.own(lib.config.extensionInfo, name)?.unsettled
  if (!left || !isFolderName(name)) return
  // Earlier versions moved code on from where it lies now.
  await get.own(STEPS, left)?.(name, window.shell?.files)
  await game.changeConfig<Config['extensionInfo']>('extensionInfo', {}, (info) => {
    const { unsettled, ...others } = info[name] ?? {}
    if (unsettled?.endsWith('gone') || !Object.keys(others).length) delete info[name]
    else info[name] = others
  })
}

let last: Promise<unknown> = Promise.resolve()

/** One change after another: none meets the files of the one before. */
export const runQueued = <T>(change: () => Promise<T>): Promise<T> => {
  const done = last.then(change)
  last = done.catch(() => {})
  return done
}

/** Before any extension runs: what the last page has left to do. */
export const finishAllPending = async (): Promise<void> => {
  const names = Object.keys(lib.config.extensionInfo).filter((name) => lib.config.extensionInfo[name].unsettled)
  if (names.length && lib.device && !window.shell) await shellReady()
  for (const name of names) await finishPending(name).catch(console.error)
}
