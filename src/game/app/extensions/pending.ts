/**
 * Installing or deleting an extension takes several steps, and the page may be closed in between. The settings therefore store the
 * remaining step, which the next start finishes.
 */
import type { Files } from '../../../shell/shell.ts'
import { waitForShell } from '../../../shell/start/marker.ts'
import { isFolderName } from './settings.ts'

/**
 * The remaining step of an installation or removal.
 * - `draft`: delete the incomplete files of a new version.
 * - `files`: replace the old files with the new ones.
 * - `gone`: delete the data and files of a removed extension.
 * - `codegone`: delete its data, but keep its files.
 */
export type PendingStep = NonNullable<Config['extensionInfo'][string]['unsettled']>

export const MAIN_SCRIPT = 'extension.js'

/** The `localStorage` key of code that was installed without a database. */
export const getLocalCodeKey = (name: string): string => `${lib.configprefix}extension_${name}`
/** The database key of an extension's code or one of its pictures. */
export const getDatabaseKey = (name: string, file: string): string => `extension-${name}:${file}`
export const getExtensionFolder = (name: string): string => 'extension/' + name
export const getStagingFolder = (name: string): string => 'extension/~' + name

/** Returns the code of an extension that is stored in the database or `localStorage`. */
export const readStoredCode = async (name: string): Promise<string | null> => {
  const stored = await new Promise<string | null | undefined>((resolve) => game.getDB('image', getDatabaseKey(name, MAIN_SCRIPT), resolve))
  return stored ?? localStorage.getItem(getLocalCodeKey(name))
}

/** Moves the files of an extension to another folder. The main script comes last, because it needs the others. */
const moveFiles = async (files: Files, from: string, to: string): Promise<void> => {
  const entries = await files.list(from).catch(() => [])
  await files.makeFolder(to)
  for (const { name, isFolder } of entries.toSorted((a, b) => Number(a.name === MAIN_SCRIPT) - Number(b.name === MAIN_SCRIPT)))
    if (isFolder) await moveFiles(files, `${from}/${name}`, `${to}/${name}`)
    else await files.move(`${from}/${name}`, `${to}/${name}`)
}

const PENDING_STEPS: Record<PendingStep, (name: string, files?: Files) => Promise<unknown>> = {
  async draft(name, files) {
    await files?.remove(getStagingFolder(name)).catch(() => {})
  },
  async files(name, files) {
    if (!files) throw new Error(`No access to the files of ${name}`)
    await moveFiles(files, getStagingFolder(name), getExtensionFolder(name))
    await files.remove(getStagingFolder(name)).catch(() => {})
    localStorage.removeItem(getLocalCodeKey(name))
  },
  async gone(name, files) {
    await PENDING_STEPS.codegone(name)
    // Ignore errors, because the files may already be deleted.
    await files?.remove(getExtensionFolder(name)).catch(() => {})
  },
  async codegone(name) {
    localStorage.removeItem(getLocalCodeKey(name))
    game.deleteDB('data', 'extension_' + name)
    for (const mode of lib.config.extensionInfo[name].mode ?? []) game.clearModeConfig(mode)
  },
}

/** Finishes the installation or removal of an extension. */
export const finishPending = async (name: string): Promise<void> => {
  const step = get.own(lib.config.extensionInfo, name)?.unsettled
  if (!step || !isFolderName(name)) return
  // Ignore steps that only earlier versions of the game had.
  await get.own(PENDING_STEPS, step)?.(name, window.shell?.files)
  await game.changeConfig<Config['extensionInfo']>('extensionInfo', {}, (info) => {
    const { unsettled, ...others } = info[name] ?? {}
    if (unsettled?.endsWith('gone') || !Object.keys(others).length) delete info[name]
    else info[name] = others
  })
}

let lastChange: Promise<unknown> = Promise.resolve()

/** Starts a change of an extension after the previous change has ended. */
export const queueChange = <T>(change: () => Promise<T>): Promise<T> => {
  const done = lastChange.then(change)
  lastChange = done.catch(() => {})
  return done
}

/** Finishes interrupted installations and removals. Runs before any extension. */
export const finishAllPending = async (): Promise<void> => {
  const names = Object.keys(lib.config.extensionInfo).filter((name) => lib.config.extensionInfo[name].unsettled)
  if (names.length && lib.device && !window.shell) await waitForShell()
  for (const name of names) await finishPending(name).catch(console.error)
}
