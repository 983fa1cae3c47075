/** Leaving the page, and what the next one needs to know. Nothing is stored any more once a reload has been asked for. */
import { define } from '../../base/define.ts'
import { showConfirm } from '../../view/screen/modals.ts'
import { trySetItem } from './localstorage.ts'

/** Each answers with a question as long as something would be lost with this page. */
let losses: (() => string | false | undefined)[] = []
export const askBeforeLeaving = (loss: (typeof losses)[number]): void => void losses.push(loss)
/** The question that leaving has to wait for. */
export const leaveWarning = (): string | undefined => losses.map((loss) => loss()).find(Boolean) || undefined

let asking = false
/** Does what ends this page. Where something would be lost, the person is asked first. */
export const leavePage = (go: () => void): void => {
  const question = leaveWarning()
  if (!question) return go()
  if (asking) return
  asking = true
  void showConfirm(question).then((agreed) => {
    asking = false
    if (!agreed) return
    losses = []
    go()
  })
}

/** Reloads once: false when that is under way already. */
const leave = (): void => {
  _status.reloading = true
  if (_status.video && !_status.replayvideo) localStorage.removeItem(lib.configprefix + 'playbackmode')
  if (lib.status.reload) _status.waitingToReload = true
  else location.reload()
}

/** The next page begins with this mode at once, without the choice of one. */
export const startMode = (mode = lib.config.mode): void =>
  leavePage(() => {
    game.saveConfig('mode', mode)
    // A guest's page stores no mode.
    trySetItem(lib.configprefix + 'directstart', mode)
    game.reload()
  })

const leaving = {
  reload(): void {
    if (_status.reloading) return
    leavePage(() => {
      trySetItem('show_splash_off')
      leave()
    })
  },
  /** Starts the same mode again, with the same characters for the local seat. */
  reloadCurrent(): void {
    const { name, name1 = name, name2 } = game.me
    game.saveConfig('continue_name', name2 ? [name1, name2] : [name1])
    startMode()
  },
  /** Closes the game where a shell can. An app that cannot close itself goes back to where a mode is chosen. */
  exit(): void {
    if (lib.device !== 'ios') return window.shell?.exit && leavePage(() => window.shell!.exit!())
    if (_status.reloading) return
    leavePage(() => {
      game.saveConfig('mode')
      leave()
    })
  },
}
define(game, leaving)

declare global {
  interface Game extends Of<typeof leaving> {}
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
