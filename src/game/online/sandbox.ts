/**
 * Whatever a host makes a guest's page do, what is stored on this device stays as it is, and stays here. From joining on the page
 * has a memory of its own in the place of storage: what the player changes holds until it is left. Only the way back to the seat is
 * written down, for the next page.
 */
import { settingOf } from '../app/storage/config.ts'
import { RECONNECT_SETTINGS } from '../app/storage/device.ts'
import { useMemoryStorage, trySetItem } from '../app/storage/localstorage.ts'
import { define } from '../base/define.ts'
import { clearReconnectInfo } from './socket.ts'

/** Where the way back is written down: a list of settings with their values. The prefix comes last, so no file of settings takes it along. */
const noteKey = (): string => 'seat_' + lib.configprefix
/** Letters of it: a host gives some of them. */
const MAX_NOTE_LENGTH = 1000

/** Stands there while a page has only just joined. One that did not live so many milliseconds was hung by its host. */
const trialKey = (): string => 'trial_' + lib.configprefix
const TRIAL = 10_000

/** What the program around the page still does for it. */
const SERVICES = ['folder', 'base', 'files', 'debug', 'exit', 'open', 'confirm', 'showStatusBar', 'hideStatusBar', 'keepAwake']

/** Every other way to what lasts, by the object that has it. */
const WAYS: [owner: object, ...names: string[]][] = [
  [window, 'sessionStorage', 'indexedDB', 'caches', 'cookieStore'],
  [Navigator.prototype, 'storage', 'serviceWorker'],
  [Document.prototype, 'cookie'],
  [StorageEvent.prototype, 'storageArea'],
]

/** A page within the page, or one that it opens, would have all of them again. */
const FRAMES = /^(i?frame|object|embed|fencedframe)$/i

const closeFrames = (): void => {
  const { open } = window
  window.open = (address) => open(address, '_blank', 'noopener')
  const { createElement, createElementNS } = Document.prototype
  Document.prototype.createElement = function (name: string, options?: ElementCreationOptions) {
    return createElement.call(this, FRAMES.test(name) ? 'div' : name, options)
  }
  Document.prototype.createElementNS = function (space: string | null, name: string, options?: any) {
    return createElementNS.call(this, space, FRAMES.test(name) ? 'div' : name, options) as any
  }
}

const closeShell = (): void => {
  const { shell } = window
  if (!shell) return
  const refuse = (): Promise<never> => Promise.reject(new Error('A guest reaches no files'))
  for (const name of Object.keys(shell)) if (!SERVICES.includes(name)) Reflect.deleteProperty(shell, name)
  for (const name of Object.keys(shell.files)) Object.assign(shell.files, { [name]: refuse })
}

const beginTrial = (): void => {
  const { localStorage: lasting } = window
  const pass = (): void => lasting.removeItem(trialKey())
  trySetItem(trialKey())
  setTimeout(pass, TRIAL)
  window.addEventListener('pagehide', pass)
}

const closeStorage = (): void => {
  const { localStorage: lasting } = window
  const { ip: address } = _status
  const { configprefix } = lib
  const settings = configprefix + 'config'
  const next = configprefix + 'directstart'
  const modes = lib.config.all.mode.slice()
  const setItem = lasting.setItem.bind(lasting)
  /** The next page tells this address who the player is: it must be the one that the player has opened. */
  const leadsHere = ({ reconnect_info: way }: Record<string, any>): boolean => !way || (Array.isArray(way) && way[0] === address)
  const noteWay = (record: Record<string, any>): void => {
    const note = JSON.stringify(RECONNECT_SETTINGS.map((name) => [name, record[name]]))
    if (leadsHere(record) && note.length < MAX_NOTE_LENGTH) setItem(noteKey(), note)
  }
  useMemoryStorage((key, text) => {
    if (key === settings) noteWay(JSON.parse(text))
    else if (key === 'show_splash_off') setItem(key, 'true')
    // How the next page begins: with a mode that the player has chosen, or with the one that is set.
    else if (key === next) setItem(key, modes.includes(text) ? text : (lasting.getItem(key) ?? 'true'))
  })
  lib.db = undefined
  for (const [owner, ...names] of WAYS) for (const name of names) Object.defineProperty(owner, name, { value: undefined })
  trySetItem(settings, JSON.stringify(Object.fromEntries(RECONNECT_SETTINGS.map((name) => [name, settingOf(lib.config, name)]))))
}

/** Else a host could ask for them. */
const forgetSecrets = (): void => {
  for (const forget of lib.onjoin) forget()
  delete game.onlineKey
  lib.storage = {}
  Object.assign(lib.config, { gameRecord: {}, recentIP: [] })
}

export const enterSandbox = (): void => {
  beginTrial()
  closeStorage()
  closeShell()
  closeFrames()
  forgetSecrets()
}

const returning = {
  /** What the last page has noted as a guest is a setting again. */
  restoreReconnectInfo(): void {
    for (const [name, value] of JSON.parse(localStorage.getItem(noteKey()) ?? '[]')) game.saveConfig(name, value)
    localStorage.removeItem(noteKey())
    if (!localStorage.getItem(trialKey())) return
    // Its host would hang this page, too. The player may go there again, and is known there.
    localStorage.removeItem(trialKey())
    game.onlineID = lib.config.reconnect_info?.[1]
    clearReconnectInfo()
  },
}
define(game, returning)

declare global {
  interface Game extends Of<typeof returning> {}
}
