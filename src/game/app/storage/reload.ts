/** Leaving the page, and what the next one needs to know. Nothing is stored any more once a reload has been asked for. */
import { define } from '../../base/define.ts'
import { leaveKey } from './keys.ts'

/** Reloads once: false when that is under way already. */
const leave = (): void => {
  _status.reloading = true
  if (_status.video && !_status.replayvideo) localStorage.removeItem(lib.configprefix + 'playbackmode')
  if (lib.status.reload) _status.waitingToReload = true
  else location.reload()
}

/** The next page begins with this mode at once, without the choice of one. */
export const startMode = (mode = lib.config.mode): void => {
  game.saveConfig('mode', mode)
  // A guest's page stores no mode.
  leaveKey(lib.configprefix + 'directstart', mode)
  game.reload()
}

const leaving = {
  reload(): void {
    if (_status.reloading) return
    leaveKey('show_splash_off')
    leave()
  },
  /** Starts the same mode again, with the same characters for the local seat. */
  reloadCurrent(): void {
    const { name, name1 = name, name2 } = game.me
    game.saveConfig('continue_name', name2 ? [name1, name2] : [name1])
    startMode()
  },
  /** Closes the game where a shell can. An app that cannot close itself goes back to where a mode is chosen. */
  exit(): void {
    if (lib.device !== 'ios') return window.shell?.exit?.()
    if (_status.reloading) return
    game.saveConfig('mode')
    leave()
  },
}
define(game, leaving)

type Leaving = typeof leaving
declare global {
  interface Game extends Leaving {}
  interface Status {
    /** The page is being left. */
    reloading?: boolean
    /** A replay is on screen; `replayvideo` when it plays once more. */
    video?: boolean
    replayvideo?: boolean
  }
}

define(game, { startMode })
declare global {
  interface Game {
    startMode: typeof startMode
  }
}
