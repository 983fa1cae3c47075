/**
 * Protects a guest's device from its host. After joining, the page has no access to storage: settings that the player changes are
 * kept in memory until the page is left. Only what the next page needs for a reconnect is stored.
 */
import { getSetting } from '../app/storage/config.ts'
import { RECONNECT_SETTINGS } from '../app/storage/device.ts'
import { useMemoryStorage, trySetItem } from '../app/storage/localstorage.ts'
import { define } from '../base/define.ts'
import { clearReconnectInfo } from './socket.ts'

/** The storage key of the reconnect settings. It does not begin with `configprefix`, so backups do not contain it. */
const getReconnectKey = (): string => 'seat_' + lib.configprefix
/** Maximum length of the settings that are stored for a reconnect. They are limited because the host supplies some of the values. */
const MAX_RECONNECT_LENGTH = 1000

/** The storage key that exists for the first seconds after joining. If it is still there at the next start, the host made the page hang. */
const getHangCheckKey = (): string => 'trial_' + lib.configprefix
const HANG_CHECK_MS = 10_000

/** Members of `window.shell` that a guest may still use. */
const ALLOWED_SERVICES = ['folder', 'base', 'files', 'debug', 'exit', 'open', 'confirm', 'showStatusBar', 'hideStatusBar', 'keepAwake']

/** All storage APIs except `localStorage`, by the object that has them. */
const STORAGE_APIS: [owner: object, ...names: string[]][] = [
  [window, 'sessionStorage', 'indexedDB', 'caches', 'cookieStore'],
  [Navigator.prototype, 'storage', 'serviceWorker'],
  [Document.prototype, 'cookie'],
  [StorageEvent.prototype, 'storageArea'],
]

/** Elements that create frames. A script in a frame could access storage. */
const FRAME_TAGS = /^(i?frame|object|embed|fencedframe)$/i

const blockFrames = (): void => {
  const { open } = window
  window.open = (address) => open(address, '_blank', 'noopener')
  const { createElement, createElementNS } = Document.prototype
  Document.prototype.createElement = function (name: string, options?: ElementCreationOptions) {
    return createElement.call(this, FRAME_TAGS.test(name) ? 'div' : name, options)
  }
  Document.prototype.createElementNS = function (space: string | null, name: string, options?: any) {
    return createElementNS.call(this, space, FRAME_TAGS.test(name) ? 'div' : name, options) as any
  }
}

const restrictShell = (): void => {
  const { shell } = window
  if (!shell) return
  const rejectFileAccess = (): Promise<never> => Promise.reject(new Error('Guests have no file access'))
  for (const name of Object.keys(shell)) if (!ALLOWED_SERVICES.includes(name)) Reflect.deleteProperty(shell, name)
  for (const name of Object.keys(shell.files)) Object.assign(shell.files, { [name]: rejectFileAccess })
}

const startHangCheck = (): void => {
  const { localStorage: storage } = window
  const endHangCheck = (): void => storage.removeItem(getHangCheckKey())
  trySetItem(getHangCheckKey())
  setTimeout(() => {
    endHangCheck()
    // Store the reconnect settings again, because a tab that was opened meanwhile may have removed them.
    game.saveConfigValue('reconnect_info')
  }, HANG_CHECK_MS)
  window.addEventListener('pagehide', endHangCheck)
}

const isolateStorage = (): void => {
  const { localStorage: storage } = window
  const { ip: address } = _status
  const { configprefix } = lib
  const settingsKey = configprefix + 'config'
  const nextModeKey = configprefix + 'directstart'
  const modes = lib.config.all.mode.slice()
  const setItem = storage.setItem.bind(storage)
  /** A host must not change the address for the reconnect, because the next page sends the player's id there. */
  const hasSameAddress = ({ reconnect_info: info }: Record<string, any>): boolean => !info || (Array.isArray(info) && info[0] === address)
  const saveReconnectSettings = (config: Record<string, any>): void => {
    const text = JSON.stringify(RECONNECT_SETTINGS.map((name) => [name, config[name]]))
    if (hasSameAddress(config) && text.length < MAX_RECONNECT_LENGTH) setItem(getReconnectKey(), text)
  }
  useMemoryStorage((key, text) => {
    if (key === settingsKey) saveReconnectSettings(JSON.parse(text))
    else if (key === 'show_splash_off') setItem(key, 'true')
    // The mode in which the game starts next. The host may have chosen it, so accept only existing modes.
    else if (key === nextModeKey) setItem(key, modes.includes(text) ? text : (storage.getItem(key) ?? 'true'))
  })
  lib.db = undefined
  for (const [owner, ...names] of STORAGE_APIS) for (const name of names) Object.defineProperty(owner, name, { value: undefined })
  trySetItem(settingsKey, JSON.stringify(Object.fromEntries(RECONNECT_SETTINGS.map((name) => [name, getSetting(lib.config, name)]))))
}

/** Removes keys and other secrets from the page, because its host could read them. */
const forgetSecrets = (): void => {
  for (const forget of lib.onjoin) forget()
  delete game.onlineKey
  lib.storage = {}
  Object.assign(lib.config, { gameRecord: {}, recentIP: [] })
}

export const enterSandbox = (): void => {
  startHangCheck()
  isolateStorage()
  restrictShell()
  blockFrames()
  forgetSecrets()
}

const reconnectFunctions = {
  /** Restores the settings that the previous page stored for a reconnect. */
  restoreReconnectInfo(): void {
    const { state } = window.history
    if (state) {
      // Another tab has taken over the player's seat. Do not reconnect here, and leave the stored settings to that tab.
      const info = lib.config.reconnect_info?.slice(0, 2)
      game.onlineID = info?.[1]
      Object.assign(lib.config, { tmp_user_roomId: undefined, reconnect_info: state.lobby ? info : undefined })
      return
    }
    // This page opens its own room again. The stored settings belong to a guest in another tab.
    if (lib.config.tmp_owner_roomId !== undefined) return
    for (const [name, value] of JSON.parse(localStorage.getItem(getReconnectKey()) ?? '[]')) game.saveConfig(name, value)
    localStorage.removeItem(getReconnectKey())
    if (!localStorage.getItem(getHangCheckKey())) return
    // The host made the previous page hang. Do not reconnect automatically, but let the player return to their seat by hand.
    localStorage.removeItem(getHangCheckKey())
    game.onlineID = lib.config.reconnect_info?.[1]
    clearReconnectInfo()
  },
}
define(game, reconnectFunctions)

declare global {
  interface Game extends Of<typeof reconnectFunctions> {}
}
