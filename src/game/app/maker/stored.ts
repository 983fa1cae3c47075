/** Reads what an installed extension has stored: files in its folder, or code and pictures in the browser. */
import { getExtensionFolder, MAIN_SCRIPT, readStoredCode, getDatabaseKey } from '../extensions/pending.ts'
import { readBytes } from '../storage/files.ts'

/** The scripts that the maker generates. */
const MAKER_SCRIPTS = [MAIN_SCRIPT, 'package.js']

export const readStoredFile = async (extension: string, file: string): Promise<Uint8Array | undefined> => {
  const installed = await window.shell?.files.read(`${getExtensionFolder(extension)}/${file}`).catch(() => undefined)
  if (installed || !lib.db) return installed
  const url = await new Promise<string | undefined>((resolve) => game.getDB('image', getDatabaseKey(extension, file), resolve))
  return url ? readBytes(await (await fetch(url)).blob()) : undefined
}

/** Returns the stored main script of an extension. The running game may still use an older one. */
export const readMainScript = async (extension: string): Promise<string | undefined> => {
  const file = await window.shell?.files.read(`${getExtensionFolder(extension)}/${MAIN_SCRIPT}`).catch(() => undefined)
  return file ? new TextDecoder().decode(file) : ((await readStoredCode(extension)) ?? undefined)
}

const listFiles = async (folder: string, path = ''): Promise<string[]> => {
  const entries = await window.shell!.files.list(`${folder}/${path}`).catch(() => [])
  const lists = entries.map(({ name, isFolder }) => (isFolder ? listFiles(folder, `${path}${name}/`) : [path + name]))
  return (await Promise.all(lists)).flat()
}

/** Returns the files of an extension, except the maker's scripts and files for which `isOwned` returns true. */
export const readOtherFiles = async (extension: string, isOwned: (file: string) => boolean): Promise<Record<string, Uint8Array>> => {
  const names = window.shell ? await listFiles(getExtensionFolder(extension)) : (lib.config.extensionInfo[extension]?.image ?? [])
  const others: Record<string, Uint8Array> = {}
  for (const name of names) {
    const data = MAKER_SCRIPTS.includes(name) || isOwned(name) ? undefined : await readStoredFile(extension, name)
    if (data) others[name] = data
  }
  return others
}
