// The command-line options that define how a page opens. They are described in tools/games.mjs.
import { existsSync, readdirSync } from 'node:fs'

export const SETUP_FLAGS = {
  mode: { type: 'string' },
  seats: { type: 'string' },
  all: { type: 'boolean' },
  ...Object.fromEntries(
    ['pack', 'play', 'character', 'set', 'config', 'save'].map((flag) => [flag, { type: 'string', multiple: true, default: [] }]),
  ),
}

const PACK_KINDS = ['character', 'card', 'mode', 'play']

/** Returns the folders of all packs of one kind, such as "card/swd". A folder that contains only options is not a pack. */
export const listPackFolders = (kind) =>
  readdirSync(`src/${kind}`, { withFileTypes: true })
    .filter((entry) => entry.isDirectory() && readdirSync(`src/${kind}/${entry.name}`).some((file) => file !== 'options.ts'))
    .map(({ name }) => `${kind}/${name}`)

/** Finds a pack by its path or name. Tries the selected mode first, then each kind in `PACK_KINDS`. */
const findFolder = (name, mode) => {
  const folder = [name === mode ? `mode/${name}` : name, ...PACK_KINDS.map((kind) => `${kind}/${name}`)].find(
    (path) => path.includes('/') && existsSync(`src/${path}`),
  )
  if (!folder) throw new Error(`Unknown pack: ${name}`)
  return folder
}

/** Parses "name=value" pairs. Values that match `json` are parsed as JSON. By default, numbers remain strings, as in the menu. */
const parsePairs = (pairs, json = /^(true|false|[[{"].*)$/) =>
  Object.fromEntries(
    pairs.map((pair) => pair.split(/=(.*)/)).map(([name, value = 'true']) => [name, json.test(value) ? JSON.parse(value) : value]),
  )

/** Returns the folders of the named packs, and the setup of the page (test/setup.ts). */
export const readSetup = ({ mode, seats, all, pack, play, set, config, save }) => {
  const named = [...pack.map((name) => findFolder(name, mode)), ...play.map((id) => findFolder(`play/${id}`))]
  const isMode = (folder) => folder.startsWith('mode/')
  return {
    named,
    setup: {
      mode: mode ?? named.find(isMode)?.split('/')[1] ?? 'identity',
      packs: [...(all ? ['character', 'card'].flatMap(listPackFolders) : []), ...named.filter((folder) => !isMode(folder))],
      options: { ...(seats && { player_number: seats }), ...parsePairs(set) },
      settings: parsePairs(config),
      saved: parsePairs(save, /^(true|false|-?[\d.]+|[[{"].*)$/),
    },
  }
}
