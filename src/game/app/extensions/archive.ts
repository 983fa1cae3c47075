/** Imports and exports extensions as ZIP archives: a main script, a catalogue entry, pictures and sounds. */
import { define } from '../../base/define.ts'
import { extensionScriptPath, extensionSources } from '../../base/functions.ts'
import { showConfirm, showAlert } from '../../view/screen/modals.ts'
import { Archive } from '../storage/archive.ts'
import { sanitizeFileName, saveFile } from '../storage/export.ts'
import { readLocalObject } from '../storage/localstorage.ts'
import { evaluateCode, describeError } from './evaluate.ts'
import { storeExtension } from './install.ts'
import { isFolderName } from './settings.ts'
import { MAIN_SCRIPT } from './pending.ts'

/** The files of an extension, by name. `_filelist` lists more files for the catalogue entry. */
interface ExtensionFiles {
  _filelist?: string[]
  [file: string]: string | Uint8Array | string[] | undefined
}
type CatalogueDetails = Record<string, unknown>

const PACKAGE_FILE = 'package.js'
/** Maximum line length of the file list in an extension's catalogue entry. */
const MAX_LINE_LENGTH = 80

const isOutsideFolder = (path: string): boolean => /^([/\\]|[a-z]:)/i.test(path) || path.split(/[/\\]/).includes('..')

const TEXT_FILE_NAME = /\.(js|json|css|txt|html?)$/

/** Decodes a text file. On Chinese systems, text files are often GBK, or UTF-16 if an editor saved them as "Unicode". */
const decodeText = (bytes: Uint8Array): string => {
  if (bytes[0] === 0xff && bytes[1] === 0xfe) return new TextDecoder('utf-16le').decode(bytes)
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes)
  } catch {
    return new TextDecoder('gbk').decode(bytes)
  }
}

/** Decodes the name of a file in an archive. Names that are not marked as UTF-8 arrive with one character per byte. */
const decodeFileName = (name: string): string => {
  const readable = /[^\0-\xff]/.test(name) ? name : decodeText(Uint8Array.from(name, (character) => character.charCodeAt(0)))
  return readable.replace(/\.\w+$/, (ending) => ending.toLowerCase())
}

const openArchive = (data: Uint8Array | ArrayBuffer): Archive => {
  try {
    const archive = new Archive()
    for (const [written, content] of Object.entries(new Archive(data).entries)) {
      const name = decodeFileName(written)
      archive.add(name, TEXT_FILE_NAME.test(name) ? decodeText(content) : content)
    }
    return archive
  } catch {
    throw new Error('这不是完整的ZIP压缩包')
  }
}

/** Returns why an extension cannot be installed under this name, or undefined if it can. */
export const findNameProblem = (name: string): string | undefined => {
  if (!isFolderName(name)) return `“${name}”不能用作扩展名`
  const { plays, stockextension } = lib.config.all
  return plays.includes(name) || stockextension.includes(name) ? `“${name}”是游戏自带的扩展，请换一个名称` : undefined
}

/** Returns the extension that the main script of an archive registers, without loading the extension. */
const readExtension = (archive: Archive): ExtensionModule => {
  const script = archive.text(MAIN_SCRIPT)
  if (!script) throw new Error(`压缩包的最外层没有${MAIN_SCRIPT}`)
  const outside = archive.names.find(isOutsideFolder)
  if (outside) throw new Error(`“${outside}”不在扩展自己的文件夹中`)
  _status.importingExtension = true
  try {
    evaluateCode(script, extensionScriptPath(MAIN_SCRIPT))
  } catch (error) {
    const { line, text } = describeError(error, script)
    throw new Error((line ? `第${line}行，` : '') + text)
  } finally {
    delete _status.importingExtension
  }
  const { importedPack: extension } = game
  delete game.importedPack
  if (!extension) throw new Error(`${MAIN_SCRIPT}中没有扩展，应写成game.import('extension', function (…) { return { … } })`)
  if (extension.name === undefined) throw new Error('扩展没有name')
  const problem = findNameProblem(extension.name)
  if (problem) throw new Error(problem)
  return extension
}

/** Validates an extension archive. If it is invalid, removes the menu pages that its script has added. */
const validateArchive = (archive: Archive): ExtensionModule => {
  const pages = { ...lib.extensionMenu }
  try {
    return readExtension(archive)
  } catch (error) {
    lib.extensionMenu = pages
    throw error
  }
}

/** Returns the extension that a stored script registers, without loading the extension. */
export const readStoredExtension = (name: string, script: string): ExtensionModule => {
  const archive = new Archive()
  archive.add(MAIN_SCRIPT, script)
  extensionSources.set(extensionScriptPath(name), script)
  return validateArchive(archive)
}

export const reportImportError = (error: unknown): false => {
  console.error(error)
  showAlert(`导入失败：${error instanceof Error ? error.message : error}`)
  return false
}

/** Returns the names of installed extensions, including those that another tab has installed since this page was opened. */
export const readInstalledNames = async (): Promise<string[]> => {
  const stored = lib.db
    ? await new Promise<unknown>((resolve) => game.getDB('config', 'extensions', resolve))
    : readLocalObject('config').extensions
  return Array.isArray(stored) ? stored : lib.config.extensions
}

/** Returns whether an extension can be installed under this name. Asks the player before replacing another extension. */
export const confirmReplace = async (name: string): Promise<boolean> =>
  !(await readInstalledNames()).includes(name) || showConfirm(`已有扩展“${name}”，是否覆盖？`)

/** Installs an extension archive. The old version is replaced after the new one has been stored completely. */
const installArchive = (data: Uint8Array | ArrayBuffer, finishLoad?: () => void, asked = false): false | void => {
  try {
    const archive = openArchive(data)
    const extension = validateArchive(archive)
    const storeArchive = async (): Promise<void> => {
      if (asked || (await confirmReplace(extension.name)))
        void storeExtension(extension, archive.entries).then(finishLoad, reportImportError)
    }
    void storeArchive()
  } catch (error) {
    return reportImportError(error)
  }
}

/** Installs an extension from its files. The main script must register the extension under this name. */
export const installAs = async (name: string, entries: Record<string, string | Uint8Array>): Promise<ExtensionModule> => {
  const archive = new Archive()
  for (const [file, content] of Object.entries(entries)) archive.add(file, content)
  const extension = validateArchive(archive)
  if (extension.name !== name) throw new Error(`Extension "${name}" registers the name "${extension.name}"`)
  await storeExtension(extension, archive.entries)
  return extension
}

const formatSize = (bytes: number): string => {
  if (bytes < 1e3) return bytes + 'B'
  return bytes < 1e6 ? Math.round(bytes / 1e3) + 'KB' : Math.round(bytes / 1e5) / 10 + 'MB'
}

/** Adds line breaks to the JSON of an array, between its items. */
const wrapJson = (json: string): string => {
  let written = 0
  return json.replace(/[^,]*,?/g, (piece) => {
    written += piece.length
    if (written < MAX_LINE_LENGTH || !piece.endsWith('",')) return piece
    written = 0
    return piece + '\n\t\t'
  })
}

/** Creates the script that describes an extension in the catalogue. */
const createPackageScript = (name: string, details: CatalogueDetails): string => {
  const lines = Object.entries(details).map(([key, value]) => {
    const json = JSON.stringify(value)
    return `\t${/^[\w$]+$/.test(key) ? key : JSON.stringify(key)}:${key === 'files' ? wrapJson(json) : json}`
  })
  return `extension[${JSON.stringify(name)}]={\n${lines.join(',\n')}\n};`
}

const exportArchive = (archive: Archive, name: string, others: string[], details?: CatalogueDetails): void => {
  if (details) {
    details.files = [...new Set([...archive.names, ...others])].filter((file) => file !== MAIN_SCRIPT)
    details.size = formatSize(archive.toBytes().length)
    archive.add(PACKAGE_FILE, createPackageScript(name, details))
  }
  void saveFile(sanitizeFileName(name) + '.zip', new Blob([archive.toBytes() as BlobPart], { type: 'application/zip' }))
}

const archiveMethods = {
  /**
   * Installs an extension. Returns false if the extension is invalid.
   * If `exportext` is set, exports the files to an archive with this name instead.
   */
  importExtension(
    data: Uint8Array | ArrayBuffer | ExtensionFiles,
    finishLoad?: (() => void) | null,
    exportext?: string,
    pkg?: CatalogueDetails,
  ): false | void {
    if (data instanceof ArrayBuffer || ArrayBuffer.isView(data)) return installArchive(data, finishLoad ?? undefined)
    const { _filelist = [], ...entries } = data
    const archive = new Archive()
    for (const [name, content] of Object.entries(entries)) archive.add(name, content as string | Uint8Array)
    if (!exportext) return installArchive(archive.toBytes(), finishLoad ?? undefined, true)
    exportArchive(archive, exportext, _filelist, pkg)
    finishLoad?.()
  },
}
define(game, archiveMethods)

declare global {
  interface Game extends Of<typeof archiveMethods> {}
}
