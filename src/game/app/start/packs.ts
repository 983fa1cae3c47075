/** Loading the scripts of extensions, packs and the mode. One that does not arrive holds up nothing. */
import { extensionScriptPath, scripts } from '../../base/functions.ts'
import { isSwitchedOff } from '../extensions/settings.ts'
import { broken } from '../extensions/uncaught.ts'
import { showToast } from './toast.ts'
import { common } from './packages.ts'

export const load = (folder: string, file: string): Promise<void> =>
  new Promise((resolve) => void lib.init.js(lib.assetURL + folder, file, resolve, resolve))

const tellLeftOut = (name: string): void => showToast(`扩展“${lib.translate[name + '_play_config'] ?? name}”未能载入，本次游戏不使用该扩展`)

/** Bodies are compiled apart from their script: its text tells their lines. */
const noteText = async (name: string): Promise<void> => {
  try {
    const data = await window.shell?.files.read(`extension/${name}/extension.js`)
    if (data) scripts.set(extensionScriptPath(name), new TextDecoder().decode(data))
  } catch {
    // The lines stay unknown.
  }
}

/** An extension whose script is missing or broken takes no part this time. Its files and settings stay. */
const loadExtension = async (name: string): Promise<void> => {
  await Promise.all([load('extension/' + encodeURIComponent(name), 'extension'), noteText(name)])
  if (!broken.has(name) && !isSwitchedOff(name) && !lib.extensionMenu['extension_' + name] && !lib.imported.play?.[name]) tellLeftOut(name)
}

/** Also an extension without code, or with code that does not run, has a page: there it can be deleted. */
const addMissingPages = (): void => {
  for (const name of lib.config.extensions) if (!lib.extensionMenu['extension_' + name]) game.import('extension', { name, editable: false })
}

/** Whether the game begins with the choice of a mode. A reload goes on where the player was; a newcomer begins with the tour, or in a friend's lobby. */
const showsSplash = (): boolean => {
  const reloaded = localStorage.getItem('show_splash_off') !== null
  localStorage.removeItem('show_splash_off')
  const { show_splash, new_tutorial, mode } = lib.config
  const isNew = !new_tutorial && ['identity', 'connect'].includes(mode)
  return show_splash === 'always' || (show_splash === 'init' && !reloaded && !isNew)
}

/** The mode that begins at once, when there is one. */
const directMode = (): string[] => {
  const { mode, all } = lib.config
  const isSet = (key: string): boolean => localStorage.getItem(lib.configprefix + key) !== null
  const splash = showsSplash()
  if (isSet('playback') || window.isTavrikServer) return [mode]
  return (isSet('directstart') || !splash) && all.mode.includes(mode) ? [mode] : []
}

const pageStands = (): Promise<unknown> | void => {
  if (document.readyState !== 'complete') return new Promise((resolve) => window.addEventListener('load', resolve))
}

/**
 * Everybody online has the same packs, in the same order: also what is hidden here, which somebody else's room may use,
 * and none of an extension, which the others would not know.
 */
export const useSharedPacks = async (): Promise<void> => {
  const { imported, config } = lib
  const { all } = config
  await Promise.all([
    ...common.character.filter((pack) => !all.characters.includes(pack)).map((pack) => load('character', pack)),
    ...common.card.filter((pack) => !all.cards.includes(pack)).map((pack) => load('card', pack)),
  ])
  for (const type of ['character', 'card'] as const) {
    const packs = imported[type] ?? {}
    imported[type] = Object.fromEntries(common[type].filter((pack) => packs[pack]).map((pack) => [pack, packs[pack]]))
  }
}

export const loadPacks = async (extensions: string[]): Promise<void> => {
  await Promise.all(extensions.map(loadExtension))
  addMissingPages()
  const { all } = lib.config
  await Promise.all([
    ...directMode().map((mode) => load('mode', mode)),
    ...all.cards.map((pack) => load('card', pack)),
    ...all.characters.map((pack) => load('character', pack)),
    load('character', 'rank'),
  ])
  await pageStands()
  lib.init.onload()
}
