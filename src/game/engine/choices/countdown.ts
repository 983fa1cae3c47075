/** The time limit of choices. When the time is up, the choice is answered automatically. */
import { define } from '../../base/define.ts'
import { AI_ANSWER } from './ask.ts'

declare global {
  interface Status {
    /** When the question became visible, on the same clock as the `timeStamp` of DOM events. Infinity until then. */
    askedAt?: number
    /** The timer of the running countdown. */
    countDown?: ReturnType<typeof setTimeout>
  }
  interface Seat {
    /** Time limits for offline games, in seconds. The keys are names of choices, or `default`. */
    forceCountChoose?: Record<string, number>
    /** All seats show a timer, so that nobody can see which one is asked. */
    _hide_all_timer?: boolean
  }
  interface GameEvent {
    /** All seats are asked at the same time, so none of them shows a timer. */
    _global_waiting?: boolean
  }
}

/** Stores when the player sees the question. Slow devices need some time to draw it. */
const trackAppearance = (): void => {
  _status.askedAt = Infinity
  requestAnimationFrame(() =>
    setTimeout(() => {
      _status.askedAt = performance.now()
    }),
  )
}

/** Cancels the selected skill, if there is one, and then the choice. */
export const cancelChoice = (event: GameEvent): void => {
  if (event.skill) ui.click.cancel()
  if (!event.result) ui.click.cancel()
}

const letAiAnswer = (): void => {
  ui.click.auto('forced')
  setTimeout(() => {
    if (_status.auto) ui.click.auto('forced')
  }, 200)
}

/** Answers the running choice when the time is up. Declines if possible. */
const answerAfterTimeout = (): void => {
  const { event } = _status
  const buttonLetters = ui.confirm?.str ?? ''
  if (event.endButton) cancelChoice(event)
  else if (buttonLetters.includes('c')) ui.click.cancel()
  else if (buttonLetters.includes('o')) ui.click.ok()
  else if (['chooseControl', 'chooseBool'].includes(event.name) && _status.paused) {
    event.result = AI_ANSWER
    game.resume()
  } else letAiAnswer()
  ui.timer.hide()
}

const updateHostTimers = (show: boolean): void => {
  const { me, online } = game
  // A dedicated host has no seat that could show a timer.
  if (!_status.connectMode || online || !me?.playerid) return
  const { event } = _status
  const updateTimer = (seat: Player): void => (show ? seat.showTimer() : seat.hideTimer())
  if (show ? event.getParent().skillHidden : me._hide_all_timer) {
    game.players.forEach(updateTimer)
    me._hide_all_timer = show
  } else if (!event._global_waiting) updateTimer(me)
}

const gameMethods = {
  countDown(time: number | string, onEnd?: () => void): void {
    const seconds = Number.parseInt(String(time))
    if (!(seconds > 0)) return
    let left = seconds
    ui.timer.set(left, 1)
    let countedAt = Date.now()
    // Do not use `setInterval`: browsers run it only once a minute in hidden tabs, and `useWorkerTimers` does not replace it.
    const startSecond = (): void => void (_status.countDown = setTimeout(endSecond, 1000))
    const endSecond = (): void => {
      const passed = Math.max(1, Math.round((Date.now() - countedAt) / 1000))
      // Keep the rest of the second, or the clock of a slow device would fall behind the host's.
      countedAt += passed * 1000
      // There is no time limit while the game waits for guests to reconnect.
      if (_status.protectingroom) return startSecond()
      // If a guest's device was asleep, the time limit has gone on at the host.
      left = Math.max(0, left - (game.online ? passed : 1))
      ui.timer.set(left, left / seconds)
      if (left > 0) return startSecond()
      _status.countDown = undefined
      onEnd?.()
    }
    startSecond()
  },
  /** Starts the time limit of the running choice, if it has one. */
  countChoose(): void {
    if (_status.imchoosing) return
    _status.imchoosing = true
    trackAppearance()
    if (_status.countDown) return
    const { event } = _status
    if (_status.connectMode) {
      ui.timer.show()
      game.countDown(lib.configOL.choose_timeout, () => {
        if (!_status.auto) ui.click.auto()
        ui.timer.hide()
      })
      return updateHostTimers(true)
    }
    const limits = event.player?.forceCountChoose
    if (!limits || !event.isMine()) return
    const seconds = limits[event.name] ?? limits.default
    if (seconds) {
      ui.timer.show()
      game.countDown(seconds, answerAfterTimeout)
    } else {
      ui.timer.hide()
      game.uncheck()
      setTimeout(() => {
        if (_status.event === event && _status.paused) answerAfterTimeout()
      }, 200)
    }
  },
  stopCountChoose(): void {
    if (_status.countDown) {
      clearTimeout(_status.countDown)
      _status.countDown = undefined
      ui.timer.hide()
    }
    updateHostTimers(false)
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
