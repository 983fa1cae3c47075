// What the command lines of `npm run games` and `npm run screenshot` say about the page that they open.
import { existsSync, readdirSync } from 'node:fs'

export const SETUP_FLAGS = {
  mode: { type: 'string' },
  seats: { type: 'string' },
  all: { type: 'boolean' },
  ...Object.fromEntries(
    ['pack', 'play', 'character', 'set', 'config', 'save'].map((flag) => [flag, { type: 'string', multiple: true, default: [] }]),
  ),
}

const KINDS = ['character', 'card', 'mode', 'play']

/** The folders of one kind, as "card/swd". One with nothing but options is no pack yet. */
export const foldersOf = (kind) =>
  readdirSync(`src/${kind}`, { withFileTypes: true })
    .filter((entry) => entry.isDirectory() && readdirSync(`src/${kind}/${entry.name}`).some((file) => file !== 'options.ts'))
    .map(({ name }) => `${kind}/${name}`)

/** A bare name means the running mode, or else the first kind that has such a folder. */
const folderOf = (name, mode) => {
  const folder = [name === mode ? `mode/${name}` : name, ...KINDS.map((kind) => `${kind}/${name}`)].find(
    (path) => path.includes('/') && existsSync(`src/${path}`),
  )
  if (!folder) throw new Error(`There is no pack "${name}".`)
  return folder
}

/** "name=value" pairs. Menus store their numbers as texts: only saved data takes them as numbers. */
const recordFrom = (pairs, json = /^(true|false|[[{"].*)$/) =>
  Object.fromEntries(
    pairs.map((pair) => pair.split(/=(.*)/)).map(([name, value = 'true']) => [name, json.test(value) ? JSON.parse(value) : value]),
  )

/** The folders that were named, and the setup (test/setup.ts) that the flags ask for. */
export const readSetup = ({ mode, seats, all, pack, play, set, config, save }) => {
  const named = [...pack.map((name) => folderOf(name, mode)), ...play.map((id) => folderOf(`play/${id}`))]
  const isMode = (folder) => folder.startsWith('mode/')
  return {
    named,
    setup: {
      mode: mode ?? named.find(isMode)?.split('/')[1] ?? 'identity',
      packs: [...(all ? ['character', 'card'].flatMap(foldersOf) : []), ...named.filter((folder) => !isMode(folder))],
      options: { ...(seats && { player_number: seats }), ...recordFrom(set) },
      settings: recordFrom(config),
      saved: recordFrom(save, /^(true|false|-?[\d.]+|[[{"].*)$/),
    },
  }
}
