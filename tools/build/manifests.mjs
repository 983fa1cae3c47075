// Writes the manifests of a build, which list the files that players can download. src/shell/manifests.ts reads them.
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, readdirSync } from 'node:fs'
import { join } from 'node:path'
import { runInNewContext } from 'node:vm'
import { writeAtomic } from './atomic.mjs'

export const UPDATE_MANIFEST = 'game/update.js'

/** Runs a manifest and returns the global variables that it sets. */
export const readManifest = (root, file) => {
  const window = {}
  if (existsSync(join(root, file))) runInNewContext(readFileSync(join(root, file), 'utf8'), { window })
  return window
}

const readSortedFolder = (folder) =>
  readdirSync(folder, { withFileTypes: true })
    .filter(({ name }) => !/^[.~_]/.test(name))
    .sort((a, b) => Buffer.compare(Buffer.from(a.name), Buffer.from(b.name)))

/** Returns the files in a folder and its subfolders, depth first. */
export const listFilesIn = (root, folder = '') =>
  existsSync(join(root, folder))
    ? readSortedFolder(join(root, folder)).flatMap((entry) =>
        entry.isDirectory() ? listFilesIn(root, `${folder}${entry.name}/`) : folder + entry.name,
      )
    : []

const quote = (text) => JSON.stringify(text)
const formatItems = (items, indent = '\t') => items.map((item) => `\n${indent}${item}`).join(',') + '\n'
const formatMember = ([key, value]) => `${/^[a-z_]\w*$/i.test(key) ? key : quote(key)}:${quote(value)}`
const formatArray = (name, items) => `window.${name}=[${formatItems(items.map(quote))}];`
const formatObject = (name, members) => `window.${name}={${formatItems(members)}};`

/** Writes the list of assets, unless only its version would change. Returns whether the list was written. */
export const writeAssets = (root, version) => {
  const paths = []
  const skins = {}
  for (const path of listFilesIn(root)) {
    const [, id, file] = path.match(/^image\/skin\/([^/]+)\/(.*)/) ?? []
    if (!id && /\.(jpg|png|mp3|ttf)$/.test(path)) paths.push(path)
    else if (id && /^[^/]*\.jpg$/.test(file)) skins[id] = (skins[id] ?? 0) + 1
  }
  const formatAssetList = (head) =>
    `${formatArray('tavrik_asset_list', [head, ...paths])}\n${formatObject('tavrik_skin_list', Object.entries(skins).map(formatMember))}`
  const { tavrik_asset_list: listed, tavrik_skin_list: counted = {} } = readManifest(root, 'game/asset.js')
  const summarize = (assets, skinCounts) => quote([assets, Object.entries(skinCounts).sort()])
  if (listed && summarize(listed.slice(1), counted) === summarize(paths, skins)) return false
  writeAtomic(join(root, 'game/asset.js'), formatAssetList(version))
  return true
}

export const writeUpdate = (root, { version, update = '', ...lists }) => {
  const members = ['changeLog', 'players', 'cards', 'files']
    .filter((key) => lists[key])
    .map((key) => `${key}:[${formatItems(lists[key].map(quote), '\t\t')}\t]`)
  writeAtomic(
    join(root, UPDATE_MANIFEST),
    formatObject('tavrik_update', [...Object.entries({ version, update }).map(formatMember), ...members]),
  )
}

/** Writes the checksums of all files that an installation or an update can download. Call this after writing the other manifests. */
export const writeChecksums = (root) => {
  const { tavrik_source_list: sources = [] } = readManifest(root, 'game/source.js')
  const { files = [], dev } = readManifest(root, UPDATE_MANIFEST).tavrik_update
  const paths = [...new Set([...sources, ...files, ...(Array.isArray(dev) ? dev : []), UPDATE_MANIFEST])].filter((path) =>
    existsSync(join(root, path)),
  )
  const calculateChecksum = (path) =>
    createHash('sha256')
      .update(readFileSync(join(root, path)))
      .digest('hex')
  writeAtomic(
    join(root, 'game/sums.js'),
    formatObject(
      'tavrik_sums',
      paths.map((path) => formatMember([path, calculateChecksum(path)])),
    ),
  )
}

/** Writes all manifests of a new build. Players do not download the scripts of the native apps, so `sources` does not contain them. */
export const writeManifests = (root, scripts) => {
  const { tavrik_update: update } = readManifest(root, UPDATE_MANIFEST)
  const lists = ['asset', 'files', 'functions', 'source'].map((name) => `game/${name}.js`)
  const gameScripts = scripts.filter((file) => /^(card|character|game|mode|extension|play)\//.test(file))
  const sources = [...gameScripts, ...lists, 'index.html', ...listFilesIn(root, 'layout/'), ...listFilesIn(root, 'theme/')]
  writeUpdate(root, update)
  writeAssets(root, update.version)
  writeAtomic(join(root, 'game/source.js'), formatArray('tavrik_source_list', sources.sort()))
  writeChecksums(root)
  writeAtomic(join(root, 'package.json'), quote({ name: 'Velkar', version: '1.8.0', type: 'module', main: 'main.js' }))
}
