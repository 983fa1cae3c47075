/** Startup, first part: prepares the page, and reads the player's settings. */
import type defaults from '../../../page/config.ts'
import type update from '../../../page/update.ts'
import { define } from '../../base/define.ts'
import { handleKey, hideComposingEnter } from '../../view/input/keyboard.ts'
import { confirmReplace } from '../extensions/archive.ts'
import { MAIN_SCRIPT, readStoredCode, getDatabaseKey } from '../extensions/pending.ts'
import { getBackgroundUrl } from '../settings/background.ts'
import { type MergeDecision, mergeSaved, mergeSetting } from '../menu/merge.ts'
import { getKnownVersions, listVersions } from '../menu/versions.ts'
import { openDatabase, readStore } from '../storage/database.ts'
import { disableSaving } from '../storage/errors.ts'
import { ensureLocalStorage, isStoragePersistent, readLocalObject, writeLocalObject } from '../storage/localstorage.ts'
import { updateSettingsAndData } from '../storage/saved.ts'
import { showToast } from './toast.ts'
import { startLoadWatchdog } from './watchdog.ts'
import { startWithSettings } from './settings.ts'
import { connectShell } from './shell.ts'

declare global {
  interface Window {
    /** The default settings, from a script that runs before this one. */
    config?: typeof defaults
    tavrik_update?: typeof update & { players?: string[]; cards?: string[] }
    /** The timer that offers help if the game does not finish loading. */
    resetGameTimeout?: ReturnType<typeof setTimeout>
    isTavrikServerIp?: string
    /** True if this page does not use the database. */
    nodb?: boolean
  }
  interface Lib {
    /** The platform of the phone app. Undefined in browsers and the desktop app. */
    device?: 'android' | 'ios'
  }
  interface Status {
    /** The random background that the loading page shows. */
    htmlbg?: string
  }
}

const getStoredText = (key: string): string | null => localStorage.getItem(lib.configprefix + key)

/** Detects whether this page is a dedicated host. Several hosts may run at a time, so they do not use the database. */
const detectDedicatedHost = (): void => {
  const room = location.search.match(/^\?server=(.*)/)?.[1]
  const marker = getStoredText('asserver')
  if (room !== undefined) {
    window.isTavrikServer = room
    window.nodb = true
  } else if (marker) {
    window.isTavrikServer = marker
    window.isTavrikServerIp = lib.hallURL
  }
}

const pickLoadingBackground = (): string | null => {
  const choice = getStoredText('background')
  if (!choice?.startsWith('[')) return choice
  try {
    const pick: string = JSON.parse(choice).randomGet()
    if (!pick || pick.startsWith('custom_')) return null
    return (_status.htmlbg = pick)
  } catch {
    return null
  }
}

const showLoadingBackground = (): void => {
  const background = pickLoadingBackground()
  if (background) document.documentElement.style.background = `url("${getBackgroundUrl(background)}") 50% 50% / cover`
}

const readChangeLog = (): void => {
  const { tavrik_update: record } = window
  if (!record) return
  const { version, changeLog = [], players, cards } = record
  lib.version = version
  lib.changeLog = changeLog
  if (players) changeLog.push('players://' + JSON.stringify(players))
  if (cards) changeLog.push('cards://' + JSON.stringify(cards))
  delete window.tavrik_update
}

/** Copies extensions from `localStorage` into the database. Asks before replacing a different extension of the same name. */
const mergeExtensions = async (names: unknown): Promise<void> => {
  for (const name of Array.isArray(names) ? names : []) {
    const code = getStoredText('extension_' + name)
    if (code !== null && code !== (await readStoredCode(name)) && (await confirmReplace(name)))
      game.putDB('image', getDatabaseKey(name, MAIN_SCRIPT), code)
  }
}

/**
 * Moves settings and saved data from `localStorage` into the database.
 * Campaigns without a free slot stay in `localStorage`.
 */
const mergeLocalStorage = async (settings: Record<string, any>): Promise<Record<string, unknown>> => {
  const others = getStoredText('config') === null ? {} : readLocalObject('config')
  const extensionModes = Object.values<{ mode?: string[] } | null>(others.extensionInfo ?? {}).flatMap((info) => info?.mode ?? [])
  const modes = [...lib.config.all.stockmode, ...extensionModes].filter((mode) => getStoredText(mode) !== null)
  if (settings.storageImported && !modes.length && !Object.keys(others).length) return settings
  await mergeExtensions(others.extensions)
  const records = Object.fromEntries(modes.map((mode) => [mode, readLocalObject(mode)]))
  const renamed: string[] = []
  const skippedCampaigns: Record<string, object> = {}
  const decision: MergeDecision = {
    // Do not ask the player: accept newer versions of items, and keep all other existing data.
    replaces: (what, _where, isExpected = false) => isExpected && what !== '选项',
    renamed: (name) => renamed.push(name),
    skipped: (slot, campaign) => (skippedCampaigns[slot] = campaign),
    knownHere: new Set(getKnownVersions(settings)),
    knownThere: new Set([...getKnownVersions(others), ...listVersions(others, records)]),
    keepsBoth: true,
  }
  const merged = { ...settings }
  const mergeWith = (name: string, other: unknown) => (own: unknown) => (merged[name] = mergeSetting(name, own, other, decision))
  const isStored = await updateSettingsAndData(
    Object.fromEntries(Object.entries({ ...others, storageImported: true }).map(([name, other]) => [name, mergeWith(name, other)])),
    Object.fromEntries(modes.map((mode) => [mode, (own?: object) => mergeSaved(mode, own, records[mode], decision)])),
  )
  if (isStored) {
    const hasSkipped = Object.keys(skippedCampaigns).length > 0
    for (const key of ['config', ...modes])
      if (key === 'chess' && hasSkipped) writeLocalObject(key, skippedCampaigns)
      else localStorage.removeItem(lib.configprefix + key)
    if (hasSkipped) showToast('君主历程已满，部分存档未能恢复：清除一个历程后会自动恢复')
    if (renamed.length) showToast('与现有的重名，另存为：' + renamed.join('、'))
    return merged
  }
  if (settings.storageImported) return settings
  // Keep using `localStorage` if its content could not be moved.
  lib.db = undefined
  return others
}

const readSettings = async (): Promise<Record<string, unknown>> => {
  if (getStoredText('nodb')) window.nodb = true
  if (!window.nodb) lib.db = await openDatabase()
  // Start the watchdog only now: it offers a reset, which does not help against a slow database.
  startLoadWatchdog()
  if (!lib.db && !window.nodb)
    showToast(
      isStoragePersistent() ? '数据库无法打开：其中的设置、战绩和存档暂不可用，录像不会保存' : '存储不可用，本次游戏不会保存任何数据',
    )
  if (!lib.db) return readLocalObject('config')
  const settings = await readStore('config').catch(disableSaving)
  if (!settings) return {}
  return mergeLocalStorage(settings)
}

/** Loads the styles of the start screen and the menu. The styles of the table load in the background. */
const loadMenuSheet = (): Promise<void> =>
  new Promise((resolve) => {
    const folder = lib.assetURL + 'layout/default'
    ui.css.menu = lib.init.css(folder, 'menu', () => {
      ui.css.default = lib.init.css(folder, 'layout')
      resolve()
    })
  })

const initMethods = {
  init(): void {
    ensureLocalStorage()
    connectShell()
    // Remove the style sheet of a phone app's start page.
    document.head.querySelector('link[href*="app/color"]')?.remove()
    detectDedicatedHost()
    showLoadingBackground()
    document.addEventListener('keydown', handleKey)
    document.addEventListener('keydown', hideComposingEnter, { capture: true })
    readChangeLog()
    lib.config = window.config as Config
    lib.configOL = {}
    delete window.config
    void Promise.all([readSettings(), loadMenuSheet()]).then(([settings]) => startWithSettings(settings))
  },
}
define(lib.init, initMethods)

declare global {
  interface Init extends Of<typeof initMethods> {}
}

/** Starts the game after all engine files have run, unless the default settings are missing. */
queueMicrotask(() => {
  if (window.config) lib.init.init()
})
