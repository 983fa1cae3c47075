/** Loads the scripts of extensions, packs and the mode. Scripts that fail to load are skipped. */
import { extensionScriptPath, extensionSources } from '../../base/functions.ts'
import { isSwitchedOff } from '../extensions/settings.ts'
import { brokenExtensions } from '../extensions/uncaught.ts'
import { showToast } from './toast.ts'
import { builtInPacks } from './packages.ts'

export const loadScript = (folder: string, file: string): Promise<void> =>
  new Promise((resolve) => void lib.init.js(lib.assetURL + folder, file, resolve, resolve))

const reportSkippedExtension = (name: string): void =>
  showToast(`扩展“${lib.translate[name + '_play_config'] ?? name}”未能载入，本次游戏不使用该扩展`)

/** Stores the source code of an extension, to find the line numbers of errors. */
const storeSourceCode = async (name: string): Promise<void> => {
  try {
    const data = await window.shell?.files.read(`extension/${name}/extension.js`)
    if (data) extensionSources.set(extensionScriptPath(name), new TextDecoder().decode(data))
  } catch {
    // Without the source code, errors have no line numbers.
  }
}

/** Loads an extension. If its script is missing or broken, the extension is skipped, but its files and settings are kept. */
const loadExtension = async (name: string): Promise<void> => {
  await Promise.all([loadScript('extension/' + encodeURIComponent(name), 'extension'), storeSourceCode(name)])
  if (!brokenExtensions.has(name) && !isSwitchedOff(name) && !lib.extensionMenu['extension_' + name] && !lib.imported.play?.[name])
    reportSkippedExtension(name)
}

/** Adds a menu page for each extension that failed to load, so that players can delete the extension. */
const addMissingExtensionPages = (): void => {
  for (const name of lib.config.extensions) if (!lib.extensionMenu['extension_' + name]) game.import('extension', { name, editable: false })
}

/** Whether the game begins with the choice of a mode. By default, the choice is skipped after a reload, and for new players. */
const shouldShowSplash = (): boolean => {
  const reloaded = localStorage.getItem('show_splash_off') !== null
  localStorage.removeItem('show_splash_off')
  const { show_splash, new_tutorial, mode } = lib.config
  const isNew = !new_tutorial && ['identity', 'connect'].includes(mode)
  return show_splash === 'always' || (show_splash === 'init' && !reloaded && !isNew)
}

/** Returns the mode to load now, or an empty array if the player first has to choose one. */
const getModeToLoad = (): string[] => {
  const { mode, all } = lib.config
  const isSet = (key: string): boolean => localStorage.getItem(lib.configprefix + key) !== null
  const showsSplash = shouldShowSplash()
  if (isSet('playback') || window.isTavrikServer) return [mode]
  return (isSet('directstart') || !showsSplash) && all.mode.includes(mode) ? [mode] : []
}

const waitForPageLoad = (): Promise<unknown> | void => {
  if (document.readyState !== 'complete') return new Promise((resolve) => window.addEventListener('load', resolve))
}

/**
 * Loads all built-in packs, including hidden ones, and removes the packs of extensions.
 * In online games, all players need the same packs in the same order.
 */
export const loadSharedPacks = async (): Promise<void> => {
  const { imported } = lib
  for (const type of ['character', 'card'] as const) {
    const packs = (imported[type] ??= {})
    // Try again to load packs that failed to load at startup.
    await Promise.all(builtInPacks[type].filter((pack) => !packs[pack]).map((pack) => loadScript(type, pack)))
    imported[type] = Object.fromEntries(builtInPacks[type].filter((pack) => packs[pack]).map((pack) => [pack, packs[pack]]))
  }
}

export const loadPacks = async (extensions: string[]): Promise<void> => {
  await Promise.all(extensions.map(loadExtension))
  addMissingExtensionPages()
  const { all } = lib.config
  await Promise.all([
    ...getModeToLoad().map((mode) => loadScript('mode', mode)),
    // Also load hidden packs, because other packs use their cards and skills. Extensions can add packs to `all`.
    ...Array.from(new Set([...builtInPacks.card, ...all.cards]), (pack) => loadScript('card', pack)),
    ...Array.from(new Set([...builtInPacks.character, ...all.characters]), (pack) => loadScript('character', pack)),
    loadScript('character', 'rank'),
  ])
  await waitForPageLoad()
  lib.init.onload()
}
