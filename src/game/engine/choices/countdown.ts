/** The time that a person has for a choice. When it is up, the choice is answered for them. */
import { define } from '../../base/define.ts'
import { COMPUTER } from './ask.ts'

declare global {
  interface Status {
    /** When the person at this page was shown what they are asked, on the clock of the page's events. */
    askedAt?: number
    /** The countdown that runs. */
    countDown?: ReturnType<typeof setInterval>
  }
  interface Seat {
    /** Offline: seconds for a choice, by its event's name or `default`. */
    forceCountChoose?: Record<string, number>
    /** The timers of all seats are shown, so that nobody sees who is asked. */
    _hide_all_timer?: boolean
  }
  interface GameEvent {
    /** Every seat is asked at once: none shows a timer. */
    _global_waiting?: boolean
  }
}

/** Gives up the skill that is taken up, and then the choice. */
export const decline = (event: GameEvent): void => {
  if (event.skill) ui.click.cancel()
  if (!event.result) ui.click.cancel()
}

/** Lets the computer answer this one choice. */
const letComputerAnswer = (): void => {
  ui.click.auto('forced')
  setTimeout(() => {
    if (_status.auto) ui.click.auto('forced')
  }, 200)
}

/** Answers the open choice as the buttons on screen allow. */
const answerLate = (): void => {
  const { event } = _status
  const letters = ui.confirm?.str ?? ''
  if (event.endButton) decline(event)
  else if (letters.includes('c')) ui.click.cancel()
  else if (letters.includes('o')) ui.click.ok()
  else if (['chooseControl', 'chooseBool'].includes(event.name) && _status.paused) {
    event.result = COMPUTER
    game.resume()
  } else letComputerAnswer()
  ui.timer.hide()
}

const hostTimers = (show: boolean): void => {
  const { me, online } = game
  // A page that only hosts has no seat at the table.
  if (!_status.connectMode || online || !me?.playerid) return
  const { event } = _status
  const change = (seat: Player): void => (show ? seat.showTimer() : seat.hideTimer())
  if (show ? event.getParent().skillHidden : me._hide_all_timer) {
    game.players.forEach(change)
    me._hide_all_timer = show
  } else if (!event._global_waiting) change(me)
}

const countdown = {
  countDown(time: number | string, onEnd?: () => void): void {
    const seconds = Number.parseInt(String(time))
    if (!(seconds > 0)) return
    let left = seconds
    ui.timer.set(left, 1)
    _status.countDown = setInterval(() => {
      // The game waits for guests to reconnect.
      if (_status.protectingroom) return
      left--
      ui.timer.set(left, left / seconds)
      if (left > 0) return
      clearInterval(_status.countDown)
      _status.countDown = undefined
      onEnd?.()
    }, 1000)
  },
  /** Starts the countdown of the open choice, once, where there is one. */
  countChoose(): void {
    if (_status.imchoosing) return
    _status.imchoosing = true
    _status.askedAt = performance.now()
    if (_status.countDown) return
    const { event } = _status
    if (_status.connectMode) {
      ui.timer.show()
      game.countDown(lib.configOL.choose_timeout, () => {
        if (!_status.auto) ui.click.auto()
        ui.timer.hide()
      })
      return hostTimers(true)
    }
    const limits = event.player?.forceCountChoose
    if (!limits || !event.isMine()) return
    const seconds = limits[event.name] ?? limits.default
    if (seconds) {
      ui.timer.show()
      game.countDown(seconds, answerLate)
    } else {
      ui.timer.hide()
      game.uncheck()
      setTimeout(() => {
        if (_status.event === event && _status.paused) answerLate()
      }, 200)
    }
  },
  stopCountChoose(): void {
    if (_status.countDown) {
      clearInterval(_status.countDown)
      _status.countDown = undefined
      ui.timer.hide()
    }
    hostTimers(false)
  },
}
define(game, countdown)

declare global {
  interface Game extends Of<typeof countdown> {}
}
