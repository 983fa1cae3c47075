/**
 * Offers to start without extensions if the last start never finished. Extensions can replace everything on the page, so this is decided
 * before any of them runs.
 */
import { trySetItem } from '../storage/localstorage.ts'
import { confirmSafeMode, loadTimeout } from './watchdog.ts'

const HEARTBEAT_MS = 1000
/** A page without a heartbeat for this long has crashed, or hangs in an infinite loop. */
const HEARTBEAT_TIMEOUT_MS = 10_000

/** Unfinished starts in one tab before the player is asked: an extension may reload the page again and again. */
const MAX_STARTS = 5

/** While extensions are loading, this key contains the time of the last heartbeat. If they never finish, it contains `FAILED`. */
const stateKey = (): string => lib.configprefix + 'extensions_running'
const FAILED = 'failed'
/** While this key exists, the game starts without extensions. */
const safeModeKey = (): string => lib.configprefix + 'disable_extension'

/** Binds the functions of a storage, so that extensions cannot replace them. Errors are ignored: the storage may be full. */
const openState = (storage: Storage) => {
  const set = storage.setItem.bind(storage, stateKey())
  return {
    set(text: string): void {
      try {
        set(text)
      } catch {}
    },
    remove: storage.removeItem.bind(storage, stateKey()),
  }
}

let stopHeartbeat: (() => void) | undefined

/** Called before extensions run. The start counts as failed if the page is left after it has made no progress for the load timeout. */
export const beginLoading = (): void => {
  const { now } = Date
  const timeout = loadTimeout()
  const state = openState(localStorage)
  const ofTab = openState(sessionStorage)
  let lastProgress = now()
  const starts = Number(sessionStorage.getItem(stateKey())) + 1
  ofTab.set(`${starts}`)
  const beat = (): void => {
    if (document.hidden) return
    if (!window.inSplash) return state.set(`${now()}`)
    lastProgress = now()
    state.remove()
    ofTab.remove()
  }
  const onLoad = (): void => void (lastProgress = now())
  const onLeave = (): void => (now() - lastProgress > timeout || starts === MAX_STARTS ? state.set(FAILED) : state.remove())
  // Phones may close a hidden page without another event.
  const onHide = (): void => (document.hidden ? onLeave() : beat())
  beat()
  const timer = setInterval(beat, HEARTBEAT_MS)
  const controller = new AbortController()
  // Extensions cannot stop these events: the first capturing listener runs first.
  const options = { capture: true, signal: controller.signal }
  document.addEventListener('load', onLoad, options)
  document.addEventListener('visibilitychange', onHide, options)
  window.addEventListener('pagehide', onLeave, options)
  stopHeartbeat = () => {
    clearInterval(timer)
    controller.abort()
    ofTab.remove()
    state.remove()
    game.saveConfig('extensions_ran', now())
  }
}

/** Whether players can open the menu. An extension may have removed the button, or the function that it calls. */
const hasMenuButton = (): boolean => ui.config2.isConnected && typeof ui.click.config === 'function'

/** Called when the game has started and has a menu, where players can switch off extensions themselves. */
export const endLoading = (): void => {
  if (!hasMenuButton()) return
  stopHeartbeat?.()
  stopHeartbeat = undefined
  delete window.resetExtension
  localStorage.removeItem(safeModeKey())
}

/** Switches off all extensions from the next start on. Their scripts do not run until the player switches them on again. */
export const suspendExtensions = (): void => {
  // First, because an extension may have broken the functions below. The next start calls this function again.
  trySetItem(safeModeKey())
  for (const name of lib.config.extensions) {
    game.saveExtensionConfig(name, 'enable', false)
    game.saveExtensionConfig(name, 'suspended', true)
  }
}

/**
 * Returns whether the last start failed. `localStorage` is written to the disk late, so an old heartbeat may reappear after a browser crash.
 * The settings therefore store when extensions have finished loading.
 */
const hasFailed = (): boolean => {
  const state = localStorage.getItem(stateKey())
  const heartbeat = Number(state)
  const { extensions_ran = 0 } = lib.config
  return state === FAILED || (heartbeat > extensions_ran && Date.now() - heartbeat > HEARTBEAT_TIMEOUT_MS)
}

/** Returns whether to start without extensions. Asks the player if the last start failed. */
export const startsSafely = (): boolean => {
  const failed = hasFailed()
  if (failed) {
    localStorage.removeItem(stateKey())
    sessionStorage.removeItem(stateKey())
    game.saveConfig('extensions_ran', Date.now())
  }
  return localStorage.getItem(safeModeKey()) !== null || (failed && lib.config.extensions.length > 0 && confirmSafeMode())
}
