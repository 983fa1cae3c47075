/** Starts and leaves replays. The page is reloaded for each replay, in the mode of the recorded game. */
import { define } from '../../base/define.ts'
import { reportSaveFailure } from '../storage/errors.ts'
import { trySetItem } from '../storage/localstorage.ts'
import { leavePage } from '../storage/reload.ts'

declare global {
  interface Status {
    /** The id of the replay on screen: the time when it was saved. */
    playback?: string
  }
}

const getStorageKey = (name: string): string => lib.configprefix + name

/** Returns to the mode that was active before the replay. */
export const leaveReplay = (): void => {
  const mode = localStorage.getItem(getStorageKey('playbackmode'))
  localStorage.removeItem(getStorageKey('playbackmode'))
  if (mode) game.saveConfig('mode', mode)
  game.reload()
}

const replayStartMethods = {
  /** Reloads the page to play a replay, given its id and mode. */
  playVideo(time: number | string, mode: string): void {
    leavePage(() => {
      if (!trySetItem(getStorageKey('playback'), String(time))) return reportSaveFailure()
      // Store the mode to return to. While a replay is running, it is already stored.
      if (_status.video) _status.replayvideo = true
      else trySetItem(getStorageKey('playbackmode'), _status.brawl ? 'brawl' : lib.config.mode)
      game.saveConfig('mode', mode)
      game.reload()
    })
  },
  /** Plays the replay that this page was loaded for, or returns false. Every mode with replays calls this before it sets up a game. */
  playWaitingReplay(): boolean {
    const time = localStorage.getItem(getStorageKey('playback'))
    if (time === null) return false
    localStorage.removeItem(getStorageKey('playback'))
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
define(game, replayStartMethods)

declare global {
  interface Game extends Of<typeof replayStartMethods> {}
}
