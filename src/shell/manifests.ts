/** Parses downloaded manifests. They are scripts, but running them would not be safe. */
import JSON5 from 'json5'

export interface UpdateRecord {
  version: string
  /** The oldest version that can be updated by replacing only `files`. */
  update?: string
  changeLog: string[]
  /** The files that have changed. "mode/*" stands for all files whose path begins with "mode/". */
  files?: string[]
  /** Marks a development version. Can be an array of its changed files. */
  dev?: unknown
  /** Whether the update includes the libraries of the desktop app. */
  node?: unknown
}
/** SHA-256 of each program file. */
export type Checksums = Record<string, string>
export interface Assets {
  version: string
  paths: string[]
  skins: Record<string, number>
}
/** An extension in the catalogue. */
export interface CatalogueEntry extends Record<'name' | 'author' | 'size' | 'intro' | 'netdisk' | 'forum' | 'version', string> {
  files: string[]
}

const TEXT = String.raw`"(?:[^"\\]|\\.)*"|'(?:[^'\\]|\\.)*'`
const COMMENT = String.raw`//.*|/\*[^]*?\*/`
const SEPARATOR = new RegExp(String.raw`^(?:[\s;]|${COMMENT})*`)
const ASSIGNMENT_START = new RegExp(String.raw`^(?:window\.(\w+)|extension\[(${TEXT})\])\s*=\s*(?=[[{])`)
const TOKEN = new RegExp(String.raw`${TEXT}|${COMMENT}|([[{])|([\]}])`, 'g')

/** Returns the end of the array or object literal at the start of the text. */
const findLiteralEnd = (text: string): number => {
  let depth = 0
  for (const { 1: opening, 2: closing, index } of text.matchAll(TOKEN)) {
    if (opening) depth++
    if (closing && !--depth) return index + 1
  }
  throw new Error('Unexpected end of the manifest')
}

/** Parses `window.name = literal` and `extension["name"] = literal`. Throws for anything else. */
const readAssignments = (script: string): Record<'window' | 'extension', Map<string, any>> => {
  const values = { window: new Map(), extension: new Map() }
  for (let rest = script.replace(SEPARATOR, ''); rest;) {
    const [head, global, key] = rest.match(ASSIGNMENT_START) ?? []
    if (!head) throw new Error(`Unexpected text in the manifest: "${rest.slice(0, 40)}"`)
    const end = head.length + findLiteralEnd(rest.slice(head.length))
    const value = JSON5.parse(rest.slice(head.length, end))
    if (global) values.window.set(global, value)
    else values.extension.set(JSON5.parse(key), value)
    rest = rest.slice(end).replace(SEPARATOR, '')
  }
  return values
}

const isText = (value: unknown): value is string => typeof value === 'string'
const isRecord = (value: unknown): value is Record<string, any> => typeof value === 'object' && !!value && !Array.isArray(value)

/** Returns whether a relative path stays inside its folder, on a disk and in a URL. */
export const isInsideFolder = (path: unknown): path is string =>
  isText(path) && !/[\\:?#\0-\x1f]/.test(path) && path.split('/').every((name) => !/^[. ]*$/.test(name))

const arePaths = (list: unknown): list is string[] => Array.isArray(list) && list.every(isInsideFolder)

const readGlobal = (script: string, name: string, isValid: (value: any) => boolean): any => {
  const value = readAssignments(script).window.get(name)
  if (!value || !isValid(value)) throw new Error(`Missing or invalid ${name} in the manifest`)
  return value
}

export const readUpdate = (script: string): UpdateRecord => ({
  changeLog: [],
  ...readGlobal(
    script,
    'tavrik_update',
    ({ version, update = '', changeLog = [], files = [], dev }) =>
      isInsideFolder(version) && isText(update) && changeLog.every(isText) && arePaths(files) && (!Array.isArray(dev) || arePaths(dev)),
  ),
})

export const readSources = (script: string): string[] => [...new Set<string>(readGlobal(script, 'tavrik_source_list', arePaths))]

export const readChecksums = (script: string): Checksums => readGlobal(script, 'tavrik_sums', isRecord)

/** Assets have no checksums, so program files are not accepted as assets. */
export const readAssets = (script: string): Assets => {
  const isAsset = (path: unknown): boolean => isInsideFolder(path) && /\.(jpg|png|mp3|ttf)$/.test(path)
  const [version, ...paths] = readGlobal(script, 'tavrik_asset_list', (list) => isText(list[0]) && list.slice(1).every(isAsset))
  const areCounts = (skins: Record<string, number>): boolean =>
    isRecord(skins) &&
    Object.entries(skins).every(([id, count]) => isInsideFolder(id) && Number.isInteger(count) && count > 0 && count < 1000)
  return { version, paths, skins: readGlobal(script, 'tavrik_skin_list', areCounts) }
}

/** Returns the extensions in a catalogue. Skips those with paths outside their own folder. */
export const readCatalogue = (script: string): CatalogueEntry[] =>
  [...readAssignments(script).extension].flatMap(([name, record]) => {
    const { files = [] } = record
    if (!isInsideFolder(name) || name.includes('/') || !arePaths(files)) return []
    const texts = ['author', 'size', 'intro', 'netdisk', 'forum', 'version'].map((key) => [key, isText(record[key]) ? record[key] : ''])
    return { ...Object.fromEntries(texts), name, files }
  })
