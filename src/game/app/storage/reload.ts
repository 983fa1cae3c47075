/** Leaving and reloading the page. Nothing is stored after a reload has been requested. */
import { define } from '../../base/define.ts'
import { getStartingCharacters } from '../../engine/seats/character.ts'
import { showConfirm } from '../../view/screen/modals.ts'
import { trySetItem } from './localstorage.ts'

/** Functions that return a question for the player if leaving the page now would lose something. */
let leaveChecks: (() => string | false | undefined)[] = []
export const askBeforeLeaving = (check: (typeof leaveChecks)[number]): void => void leaveChecks.push(check)
/** Returns the question to ask before the page is left, if any. */
export const getLeaveWarning = (): string | undefined => leaveChecks.map((check) => check()).find(Boolean) || undefined

let isAsking = false
/** Runs a function that ends this page. Asks the player first if something would be lost. */
export const leavePage = (go: () => void): void => {
  // Text fields store their text when they lose the focus. On a touch screen, that happens only after the press has been handled.
  ;(document.activeElement as HTMLElement | null)?.blur()
  const question = getLeaveWarning()
  if (!question) return go()
  if (isAsking) return
  isAsking = true
  void showConfirm(question).then((agreed) => {
    isAsking = false
    if (!agreed) return
    leaveChecks = []
    go()
  })
}

/** Reloads the page when all database operations have ended. */
const reloadWhenIdle = (): void => {
  _status.reloading = true
  if (_status.video && !_status.replayvideo) localStorage.removeItem(lib.configprefix + 'playbackmode')
  if (lib.status.reload) _status.waitingToReload = true
  else location.reload()
}

/** Reloads the page and starts a mode, without showing the choice of modes. */
export const startMode = (mode = lib.config.mode): void =>
  leavePage(() => {
    game.saveConfig('mode', mode)
    // Store the mode here too, because online guests cannot store settings.
    trySetItem(lib.configprefix + 'directstart', mode)
    game.reload()
  })

const reloadMethods = {
  /** The same as `askBeforeLeaving`, for modes. */
  warnBeforeLeaving: askBeforeLeaving,
  reload(): void {
    if (_status.reloading) return
    leavePage(() => {
      trySetItem('show_splash_off')
      reloadWhenIdle()
    })
  },
  /** Restarts the mode, with the same characters for the local player. */
  reloadCurrent(): void {
    game.saveConfig('continue_name', getStartingCharacters(game.me))
    startMode()
  },
  /** Returns to the choice of modes, unless the player has switched it off. Guests of a room return to their seats. */
  leaveMode(): void {
    if (_status.reloading) return
    leavePage(() => {
      // A page that is connected to a lobby makes the next page start there.
      window.addEventListener('pagehide', () => localStorage.removeItem(lib.configprefix + 'directstart'))
      reloadWhenIdle()
    })
  },
  /** Closes the game if the shell can. iOS apps cannot close themselves, so they show the choice of modes instead. */
  exit(): void {
    if (lib.device !== 'ios') return window.shell?.exit && leavePage(() => window.shell!.exit!())
    if (_status.reloading) return
    leavePage(() => {
      game.saveConfig('mode')
      reloadWhenIdle()
    })
  },
}
define(game, reloadMethods)

declare global {
  interface Game extends Of<typeof reloadMethods> {}
  interface Status {
    /** True while the page is being left. */
    reloading?: boolean
    /** True while a replay is shown. */
    video?: boolean
    /** True while the player switches from one replay to another. */
    replayvideo?: boolean
  }
}

define(game, { startMode })
declare global {
  interface Game {
    startMode: typeof startMode
  }
}
