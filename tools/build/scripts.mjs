// Lists the scripts of the page, with their source files and wrappers.
import { existsSync, readdirSync } from 'node:fs'

/** The shared objects, in the order in which the scripts of packs receive them. */
export const SHARED_OBJECTS = ['lib', 'game', 'ui', 'get', 'ai', '_status']

/** For each type of pack, the path of its script in the build folder. */
export const PACK_SCRIPTS = {
  card: (id) => `card/${id}.js`,
  character: (id) => `character/${id}.js`,
  mode: (id) => `mode/${id}.js`,
  play: (id) => (id === 'strategy' ? `play/${id}.js` : `extension/${id}/extension.js`),
}

/** The play packs that are built twice: once for games and once for replays. The script of `strategy` is built only for replays. */
const REPLAY_COPIES = ['character', 'coin', 'soldier', 'weather', 'wuxing']

/** Data that the page reads from global variables before the engine starts. */
const DATA_SCRIPTS = {
  'game/config.js': ['config', 'page/config.ts'],
  'game/update.js': ['tavrik_update', 'page/update.ts'],
  'character/rank.js': ['tavrik_character_rank', 'character/rank.ts'],
}

const listFolders = (folder) =>
  existsSync(folder)
    ? readdirSync(folder, { withFileTypes: true })
        .filter((entry) => entry.isDirectory())
        .map(({ name }) => name)
        .sort()
    : []

const listSources = (folder) =>
  readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.d.ts'))
    .map((file) => file.replaceAll('\\', '/'))
    .sort()

/** The file with the options of a mode or play pack. The menu shows the options before it loads the pack, so the engine contains them. */
const OPTIONS_FILE = 'options.ts'

const listOptionFiles = (type) =>
  listFolders(`src/${type}`)
    .map((id) => `${type}/${id}/${OPTIONS_FILE}`)
    .filter((file) => existsSync(`src/${file}`))

const describeEngine = () => ({
  file: 'game/game.js',
  code: [
    'game/objects.ts',
    ...listSources('src/game').map((file) => `game/${file}`),
    ...listOptionFiles('mode'),
    ...listOptionFiles('play'),
  ]
    .map((file) => `import './${file}'`)
    .join('\n'),
  open: `(() => {\n'use strict'\nconst ${SHARED_OBJECTS.map((name) => `${name} = {}`).join(', ')}`,
  close: '})()',
})

/** Returns the source files of a pack, without its options. A folder that contains only options is not a pack. */
const listPackFiles = (folder) => listSources(folder).filter((file) => file !== OPTIONS_FILE)

/** Describes the script of a pack. Browsers compile a function in parentheses immediately, instead of parsing it twice. */
const describePack = (type, id) => {
  const files = listPackFiles(`src/${type}/${id}`).map((file) => `${type}/${id}/${file}`)
  return {
    file: PACK_SCRIPTS[type](id),
    type,
    id,
    code: [
      `import { mergePack } from './pack.ts'`,
      ...files.map((file, i) => `import * as file${i} from './${file}'`),
      `record = mergePack('${type}', '${id}', {`,
      ...files.map((file, i) => `  'src/${file}': file${i},`),
      '})',
    ].join('\n'),
    open: `game.import('${type}', (function (${SHARED_OBJECTS.join(', ')}) {\n'use strict'\nlet record`,
    close: 'return record\n}))',
  }
}

/** Describes the copy of a play pack for replays. The copy has no `type`, so the build collects the pack's characters and cards only once. */
const describeReplayCopy = (id) => ({ ...describePack('play', id), file: `play/${id}.js`, type: undefined })

const describeData = (file, [name, source]) => ({
  file,
  code: `import value from './${source}'\nwindow.${name} = value`,
  open: `(() => {\n'use strict'`,
  close: '})()',
})

/** Describes the script that lists the packs. Packs and modes without source files are not listed. */
const describePackList = (ids) => ({
  ...describeData('game/package.js', ['tavrik_package', 'page/packages.ts']),
  code: `import packages from './page/packages.ts'
const packsWithSources = ${JSON.stringify(ids)}
for (const [kind, ids] of Object.entries(packsWithSources))
  packages[kind] = Object.fromEntries(Object.entries(packages[kind]).filter(([id]) => ids.includes(id)))
window.tavrik_package = packages`,
})

/** Standalone scripts, for a page or for Node. */
const STANDALONE_SCRIPTS = {
  'app/index.js': ['browser', 'shell/start/installer.ts'],
  'app/redirect.js': ['browser', 'shell/start/redirect.ts'],
  'app/desktop.js': ['browser', 'shell/desktop/page.ts'],
  'shell.js': ['browser', 'shell/phone/page.ts'],
  'game/editor.js': ['browser', 'page/editor.ts'],
  'game/parser.js': ['browser', 'page/parser.ts'],
  'main.js': ['node', 'shell/desktop/main.ts'],
  'game/directory.js': ['node', '../tools/build/directory.mjs'],
}

const describeProgram = (file, [platform, source]) => ({
  file,
  code: `import './${source}'`,
  // Older libraries import Node modules with `require`.
  open: platform === 'node' ? `const require = (await import('node:module')).createRequire(import.meta.url)` : '',
  close: '',
  standalone: { platform, format: platform === 'node' ? 'esm' : 'iife', minify: source.startsWith('page/') },
})

const describeExistingScripts = (scripts, describe) =>
  Object.entries(scripts)
    .filter(([, [, source]]) => existsSync(`src/${source}`))
    .map(([file, record]) => describe(file, record))

export const listScripts = () => {
  const listPacks = (type) => listFolders(`src/${type}`).filter((id) => listPackFiles(`src/${type}/${id}`).length)
  const ids = Object.fromEntries(Object.keys(PACK_SCRIPTS).map((type) => [type, listPacks(type)]))
  return [
    describeEngine(),
    ...Object.keys(PACK_SCRIPTS).flatMap((type) => ids[type].map((id) => describePack(type, id))),
    ...ids.play.filter((id) => REPLAY_COPIES.includes(id)).map(describeReplayCopy),
    describePackList(ids),
    ...describeExistingScripts(DATA_SCRIPTS, describeData),
    ...describeExistingScripts(STANDALONE_SCRIPTS, describeProgram),
  ]
}
