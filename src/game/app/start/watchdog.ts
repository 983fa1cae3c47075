/** The ways out when loading does not end: without extensions, with a new download, or from a clean start. */
import { define } from '../../base/define.ts'
import { trySetItem } from '../storage/localstorage.ts'

declare global {
  interface Window {
    /** Switches every extension off: there while some are installed and loading has not ended. */
    resetExtension?: () => void
    /** The player is choosing a mode. */
    inSplash?: boolean
  }
}

const QUESTION = '游戏似乎未正常载入，是否重置游戏？'
const WITHOUT_EXTENSIONS = '游戏似乎未正常载入，是否禁用扩展并重新打开？'
const ERASES = '\n重置将清除所有设置、战绩、存档、录像和扩展，且无法恢复'

/** Milliseconds without anything new, unless the player has set more. */
const TIMEOUT = 5000

/** Time in which a question holds up the page does not count: it is measured in steps. */
const STEP = 250

/** From now on the player is asked what to do once loading has stood still for that long. */
export const startLoadWatchdog = (): void => {
  clearTimeout(window.resetGameTimeout)
  const wait = (left: number): void => {
    window.resetGameTimeout = setTimeout(() => {
      if (left > STEP) return wait(left - STEP)
      // A player who wants to go on waiting is asked only once.
      delete window.resetGameTimeout
      lib.init.reset()
    }, STEP)
  }
  wait(Number.parseInt(localStorage.getItem(lib.configprefix + 'loadtime')!) || TIMEOUT)
}

/** A script has arrived: a slow device gets further time, for a hasty answer would erase everything. */
export const extendLoadWatchdog = (): void => {
  if (window.resetGameTimeout && !window.inSplash) startLoadWatchdog()
}

const mark = (): string => lib.configprefix + 'extensions_running'
/** The time of the start that has left the mark, or zero. */
const marked = (): number => Number(localStorage.getItem(mark()))
const unwatch = (): void => markExtensionsRunning(false)

/**
 * No timer runs while an extension loops for ever: a mark stays from before they run until loading ends, or the page is left in order.
 * When the browser crashes an old mark may come back, for key-value storage reaches the disk late: the settings know what has ended.
 */
export const markExtensionsRunning = (running: boolean): void => {
  if (running && window.resetExtension) {
    trySetItem(mark(), String(Date.now()))
    window.addEventListener('pagehide', unwatch)
    return
  }
  const ended = marked()
  localStorage.removeItem(mark())
  if (ended) game.saveConfig('extensions_ran', ended)
}

/** Whether the last start has hung, and the player wants this one without extensions. One that began just now may be that of another tab. */
export const offerSafeMode = (): boolean => {
  const hung = marked() > (lib.config.extensions_ran ?? 0) && Date.now() - marked() > TIMEOUT
  unwatch()
  return hung && confirm(WITHOUT_EXTENSIONS)
}

/** Empties key-value storage but for these keys and the one by which online rooms know this player. */
export const clearLocalStorage = (kept: string[]): void => {
  const keys = [...kept, lib.configprefix + 'key']
  const values = keys.map((key) => [key, localStorage.getItem(key)] as const)
  localStorage.clear()
  for (const [key, value] of values) if (value !== null) localStorage.setItem(key, value)
}

/** The same, and everything else that is stored on this device. */
export const resetStorage = (kept: string[] = []): void => {
  clearLocalStorage(kept)
  try {
    indexedDB.deleteDatabase(lib.configprefix + 'data')
  } catch {
    // Where a database is forbidden there is none to delete.
  }
}

/** What was just changed gets the time to arrive. The queue is not waited for: it may be what hangs. */
const reloadPage = (): void => {
  _status.reloading = true
  setTimeout(() => location.reload(), 200)
}

/** Without the marker of an installation the start page of an app downloads the game again. */
const downloadAgain = (): void => {
  localStorage.removeItem('tavrik_inited')
  reloadPage()
}

/** Whoever agreed to that is asked nothing more. */
const resetAndReload = (kept?: string[]): void => {
  resetStorage(kept)
  reloadPage()
}

const watchdog = {
  reset(): void {
    if (window.inSplash) return
    if (window.resetExtension && confirm(WITHOUT_EXTENSIONS)) {
      window.resetExtension()
      return reloadPage()
    }
    // The table stands, only the mode has not begun: the menu, which comes now at the latest, offers others.
    if (ui.arena && lib.onfree) return lib.init.onfree()
    if (window.resetExtension) return
    if (lib.device && window.shell?.confirm)
      void window.shell.confirm(QUESTION + ERASES, '确认退出', ['取消', '重新下载', '重置设置']).then((pressed) => {
        if (pressed === 1) downloadAgain()
        if (pressed === 2) resetAndReload(['tavrik_inited'])
      })
    else if (confirm(lib.device ? QUESTION : QUESTION + ERASES)) {
      if (lib.device) downloadAgain()
      else resetAndReload()
    }
  },
}
define(lib.init, watchdog)

declare global {
  interface Init extends Of<typeof watchdog> {}
}

define(lib.init, { resetStorage, resetAndReload })
declare global {
  interface Init {
    resetStorage: typeof resetStorage
    resetAndReload: typeof resetAndReload
  }
}
