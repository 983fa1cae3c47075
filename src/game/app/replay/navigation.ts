/** The way to a replay and back: each is a page of its own, in the mode of its game. */
import { define } from '../../base/define.ts'
import { reportSaveFailure } from '../storage/errors.ts'
import { trySetItem } from '../storage/localstorage.ts'
import { leavePage } from '../storage/reload.ts'

declare global {
  interface Status {
    /** The time under which the replay on screen is stored. */
    playback?: string
  }
}

const stored = (name: string): string => lib.configprefix + name

/** Back to the mode that the person came from. */
export const leaveReplay = (): void => {
  const mode = localStorage.getItem(stored('playbackmode'))
  localStorage.removeItem(stored('playbackmode'))
  if (mode) game.saveConfig('mode', mode)
  game.reload()
}

const waiting = {
  /** Leaves this page for a replay: the time under which it is stored, and its mode. */
  playVideo(time: number | string, mode: string): void {
    leavePage(() => {
      if (!trySetItem(stored('playback'), String(time))) return reportSaveFailure()
      // From one replay to the next, the way back stays the same.
      if (_status.video) _status.replayvideo = true
      else trySetItem(stored('playbackmode'), _status.brawl ? 'brawl' : lib.config.mode)
      game.saveConfig('mode', mode)
      game.reload()
    })
  },
  /** Plays the replay that this page was loaded for; false when there is none. Every mode that is recorded asks before it sets up a game. */
  playWaitingReplay(): boolean {
    const time = localStorage.getItem(stored('playback'))
    if (time === null) return false
    localStorage.removeItem(stored('playback'))
    _status.playback = time
    for (const node of [ui.arena, ui.system]) node.hide()
    game.getDB('video', Number.parseInt(time), (replay?: { video: Lib['video'] }) => {
      if (replay) return game.playVideoContent(replay.video)
      alert('播放失败：找不到录像')
      leaveReplay()
    })
    return true
  },
}
define(game, waiting)

declare global {
  interface Game extends Of<typeof waiting> {}
}
