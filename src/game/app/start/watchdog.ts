/** Helps when loading never ends: players can start without extensions, download the game again, or reset it. */
import { PREFIX_KEY } from '../../../shell/start/marker.ts'
import { define } from '../../base/define.ts'
import { createFrameFactory } from '../storage/database.ts'
import { storeTabMode } from '../storage/tab.ts'

declare global {
  interface Window {
    /** Switches off all extensions. Only set while the game is loading with extensions. */
    resetExtension?: () => void
    inSplash?: boolean
  }
}

const RESET_QUESTION = '游戏似乎未正常载入，是否重置游戏？'
const RESET_WARNING = '\n重置将清除所有设置、战绩、存档、录像和扩展，且无法恢复'

const DEFAULT_LOAD_TIMEOUT_MS = 5000

/** Returns how long to wait for progress before asking the player what to do. Players can change this timeout. */
export const getLoadTimeoutMs = (): number =>
  Number.parseInt(localStorage.getItem(lib.configprefix + 'loadtime')!) || DEFAULT_LOAD_TIMEOUT_MS

/** The load timeout runs in short steps, so that it pauses while a blocking dialog is open. */
const WATCHDOG_STEP_MS = 250

/** Starts or restarts the timeout. When it ends, the player is asked what to do. */
export const startLoadWatchdog = (): void => {
  clearTimeout(window.resetGameTimeout)
  const countDownSteps = (left: number): void => {
    window.resetGameTimeout = setTimeout(() => {
      if (left > WATCHDOG_STEP_MS) return countDownSteps(left - WATCHDOG_STEP_MS)
      // Ask the player only once about a reset: they may want to go on waiting.
      delete window.resetGameTimeout
      lib.init.reset()
    }, WATCHDOG_STEP_MS)
  }
  countDownSteps(getLoadTimeoutMs())
}

/** Restarts the timeout after a script has loaded, because slow devices need more time. */
export const extendLoadWatchdog = (): void => {
  if (window.resetGameTimeout && !window.inSplash) startLoadWatchdog()
}

export const confirmSafeMode = (): boolean => confirm('游戏似乎未正常载入，是否禁用扩展并重新打开？')

/** Clears `localStorage`, except the given keys, the key that identifies the player online, and the prefix of the desktop app's keys. */
export const clearLocalStorage = (kept: string[]): void => {
  const keys = [...kept, PREFIX_KEY, lib.configprefix + 'key']
  const values = keys.map((key) => [key, localStorage.getItem(key)] as const)
  localStorage.clear()
  storeTabMode()
  for (const [key, value] of values) if (value !== null) localStorage.setItem(key, value)
}

/** Deletes everything that the game has stored on this device, except the given keys of `localStorage`. */
export const resetStorage = (kept: string[] = []): void => {
  clearLocalStorage(kept)
  try {
    const name = lib.configprefix + 'data'
    // After Safari has closed the databases of a page, only new frames can delete them.
    indexedDB.deleteDatabase(name).onerror = () => createFrameFactory().deleteDatabase(name)
  } catch {
    // This browser blocks databases, so there is nothing to delete.
  }
}

/** Reloads after a short delay, in which recent changes are stored. Does not wait for all of them, because the database may hang. */
const reloadPage = (): void => {
  _status.reloading = true
  setTimeout(() => location.reload(), 200)
}

/** Reloads without the key that marks the game as installed. The start page of a phone app then downloads the game again. */
const downloadGameAgain = (): void => {
  localStorage.removeItem('tavrik_inited')
  reloadPage()
}

/** Deletes all stored data and reloads the page. Callers must ask the player first. */
const resetAndReload = (kept?: string[]): void => {
  resetStorage(kept)
  reloadPage()
}

const resetMethods = {
  reset(): void {
    if (window.inSplash) return
    if (window.resetExtension && confirmSafeMode())
      try {
        return window.resetExtension()
      } finally {
        reloadPage()
      }
    // The table is ready, but the mode does not start. Show the menu, where the player can choose another mode.
    if (ui.arena && lib.onfree) return lib.init.onfree()
    if (window.resetExtension) return
    if (lib.device && window.shell?.confirm)
      void window.shell.confirm(RESET_QUESTION + RESET_WARNING, '确认退出', ['取消', '重新下载', '重置设置']).then((pressed) => {
        if (pressed === 1) downloadGameAgain()
        if (pressed === 2) resetAndReload(['tavrik_inited'])
      })
    else if (confirm(lib.device ? RESET_QUESTION : RESET_QUESTION + RESET_WARNING)) {
      if (lib.device) downloadGameAgain()
      else resetAndReload()
    }
  },
}
define(lib.init, resetMethods)

declare global {
  interface Init extends Of<typeof resetMethods> {}
}

define(lib.init, { resetStorage, resetAndReload })
declare global {
  interface Init {
    resetStorage: typeof resetStorage
    resetAndReload: typeof resetAndReload
  }
}
