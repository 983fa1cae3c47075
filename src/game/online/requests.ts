/** What a guest may say to its host about its own seat. */
import { define } from '../base/define.ts'
import { isRecord, readText } from '../base/protocol.ts'
import { MAX_LINE_LENGTH } from '../view/screen/chat.ts'
import { label, seatOf } from './connections.ts'
import { message } from './messages.ts'

/** Nobody types more lines in a second: the others are dropped. */
const MAX_LINES = 4

/** The guest's seat in the running game. */
const playedBy = (guest: Connection): Player | undefined => (_status.waitingForPlayer ? undefined : seatOf(guest))

const setHosted = (guest: Connection, isAuto: boolean): void => {
  const seat = playedBy(guest)
  if (seat) label(Object.assign(seat, { isAuto }), isAuto ? ' - 托管' : '')
}

/** When each guest's last lines came, in milliseconds. */
const spoken = new WeakMap<Connection, number[]>()

const isHasty = (guest: Connection): boolean => {
  const times = spoken.get(guest) ?? []
  const now = performance.now()
  if (times.length === MAX_LINES && now - times[0] < 1000) return true
  spoken.set(guest, [...times, now].slice(-MAX_LINES))
  return false
}

define(message.server, {
  /** Whether it answers the question is seen there. What is no answer at all leaves the choice to the computer. */
  result(answer) {
    playedBy(this)?.unwait(get.is.object(answer) && isRecord(answer) ? answer : 'ai')
  },
  chat(id, text) {
    const line = readText(text, MAX_LINE_LENGTH)
    if (id === this.id && line && !isHasty(this)) seatOf(this)?.chat(line)
  },
  giveup(seat) {
    if (!seat || seat !== playedBy(this) || !seat.mayGiveUp || !seat.isAlive() || _status.over) return
    seat.mayGiveUp = false
    game.giveUp(seat)
  },
  auto() {
    setHosted(this, true)
  },
  unauto() {
    setHosted(this, false)
  },
  /** A host runs nobody's code. */
  exec() {},
  log(...texts) {
    for (const text of texts) console.log(typeof text === 'string' ? text : JSON.stringify(get.stringifiedResult(text)))
  },
} satisfies Lib['message']['server'])
