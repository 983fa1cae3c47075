/**
 * Offers to start without extensions if the last start never finished. Extensions can replace everything on the page, so this is decided
 * before any of them runs.
 */
import { isSuspended, isSwitchedOff } from '../extensions/settings.ts'
import { trySetItem } from '../storage/localstorage.ts'
import { confirmSafeMode, getLoadTimeoutMs } from './watchdog.ts'

const HEARTBEAT_INTERVAL_MS = 1000
/** A page without a heartbeat for this long has crashed, or hangs in an infinite loop. */
const HEARTBEAT_TIMEOUT_MS = 10_000

/** After this many unfinished starts in one tab, the start counts as failed: an extension may be reloading the page in a loop. */
const MAX_UNFINISHED_STARTS = 5

/** The key of the loading state: the time of the last heartbeat, or `FAILED_STATE` if extensions never finished loading. */
const getStateKey = (): string => lib.configprefix + 'extensions_running'
const FAILED_STATE = 'failed'
/** While this key exists, the game starts without extensions. */
const getSafeModeKey = (): string => lib.configprefix + 'disable_extension'

/** Returns functions that set and remove the loading state, even if an extension later replaces the methods of `storage`. */
const createStateAccess = (storage: Storage) => {
  const set = storage.setItem.bind(storage, getStateKey())
  return {
    set(text: string): void {
      try {
        set(text)
      } catch {
        // The storage is full or blocked.
      }
    },
    remove: storage.removeItem.bind(storage, getStateKey()),
  }
}

let stopHeartbeat: (() => void) | undefined

/** Records the start as failed if the player leaves the page after loading has stalled. */
export const watchExtensionLoading = (): void => {
  const { now } = Date
  const timeout = getLoadTimeoutMs()
  const state = createStateAccess(localStorage)
  const tabState = createStateAccess(sessionStorage)
  let lastProgress = now()
  const starts = Number(sessionStorage.getItem(getStateKey())) + 1
  tabState.set(`${starts}`)
  const storeHeartbeat = (): void => {
    if (document.hidden) return
    if (!window.inSplash) return state.set(`${now()}`)
    lastProgress = now()
    state.remove()
    tabState.remove()
  }
  const onLoad = (): void => void (lastProgress = now())
  const onLeave = (): void =>
    now() - lastProgress > timeout || starts === MAX_UNFINISHED_STARTS ? state.set(FAILED_STATE) : state.remove()
  // Phones may close a hidden page without another event.
  const onHide = (): void => (document.hidden ? onLeave() : storeHeartbeat())
  storeHeartbeat()
  const timer = setInterval(storeHeartbeat, HEARTBEAT_INTERVAL_MS)
  const controller = new AbortController()
  // Listen first, and in the capture phase, so that extensions cannot stop these events.
  const options = { capture: true, signal: controller.signal }
  document.addEventListener('load', onLoad, options)
  document.addEventListener('visibilitychange', onHide, options)
  window.addEventListener('pagehide', onLeave, options)
  stopHeartbeat = () => {
    clearInterval(timer)
    controller.abort()
    tabState.remove()
    state.remove()
    game.saveConfig('extensions_ran', now())
  }
}

/** Whether players can open the menu. An extension may have removed the button, or the function that it calls. */
const hasMenuButton = (): boolean => ui.config2.isConnected && typeof ui.click.config === 'function'

/** Records that the start has succeeded, once there is a menu where players can switch off extensions themselves. */
export const endExtensionLoading = (): void => {
  if (!hasMenuButton()) return
  stopHeartbeat?.()
  stopHeartbeat = undefined
  delete window.resetExtension
  localStorage.removeItem(getSafeModeKey())
}

/** Switches off all extensions from the next start on, until the player switches them on again. */
export const suspendExtensions = (): void => {
  // Set this key first: it makes the next start skip extensions, even if one has broken the functions below.
  trySetItem(getSafeModeKey())
  for (const name of lib.config.extensions) {
    if (isSuspended(name)) continue
    // A new version only runs again if the player had not switched the extension off before.
    game.saveExtensionConfig(name, 'suspended', isSwitchedOff(name) ? 'off' : true)
    game.saveExtensionConfig(name, 'enable', false)
  }
}

/** Returns whether the last start failed. Ignores old heartbeats, which can reappear after a browser crash. */
const hasLastStartFailed = (): boolean => {
  const state = localStorage.getItem(getStateKey())
  const heartbeat = Number(state)
  const { extensions_ran = 0 } = lib.config
  return state === FAILED_STATE || (heartbeat > extensions_ran && Date.now() - heartbeat > HEARTBEAT_TIMEOUT_MS)
}

/** Returns whether to start without extensions. Asks the player if the last start failed. */
export const shouldSkipExtensions = (): boolean => {
  const failed = hasLastStartFailed()
  if (failed) {
    localStorage.removeItem(getStateKey())
    sessionStorage.removeItem(getStateKey())
    game.saveConfig('extensions_ran', Date.now())
  }
  return localStorage.getItem(getSafeModeKey()) !== null || (failed && lib.config.extensions.length > 0 && confirmSafeMode())
}
