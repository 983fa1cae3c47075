/** A page may have been loaded to show a replay. Every mode that is recorded looks for it before it sets up a game. */
import { define } from '../define.ts'

declare global {
  interface Game {
    /** Shows a game again, record by record. */
    playVideoContent?(video: Lib['video']): void
  }
  interface Status {
    /** The time under which the replay on screen is stored. */
    playback?: string
  }
}

const waiting = {
  /** Plays the replay that this page was loaded for; false when there is none. */
  playWaitingReplay(): boolean {
    const key = lib.configprefix + 'playback'
    const time = localStorage.getItem(key)
    if (time === null) return false
    localStorage.removeItem(key)
    _status.playback = time
    ui.create.me()
    for (const node of [ui.arena, ui.system]) node.hide()
    game.getDB('video', Number.parseInt(time), (replay?: { video: Lib['video'] }) => {
      if (replay) return game.playVideoContent?.(replay.video)
      alert('播放失败：找不到录像')
      game.reload()
    })
    return true
  },
}
define(game, waiting)

type Waiting = typeof waiting
declare global {
  interface Game extends Waiting {}
}
