/** What a guest may say to its host about its own seat. */
import { define } from '../base/define.ts'
import { isRecord, textOf } from '../base/frames.ts'
import { label, seatOf } from './connections.ts'
import { message } from './messages.ts'

const LONGEST_LINE = 200

/** The guest's seat in the running game. */
const playedBy = (guest: Connection): Player | undefined => (_status.waitingForPlayer ? undefined : seatOf(guest))

const setHosted = (guest: Connection, isAuto: boolean): void => {
  const seat = playedBy(guest)
  if (seat) label(Object.assign(seat, { isAuto }), isAuto ? ' - 托管' : '')
}

define(message.server, {
  /** Whether it answers the question is seen there. What is no answer at all leaves the choice to the computer. */
  result(answer) {
    playedBy(this)?.unwait(get.is.object(answer) && isRecord(answer) ? answer : 'ai')
  },
  chat(id, text) {
    const line = textOf(text, LONGEST_LINE)
    if (id === this.id && line) seatOf(this)?.chat(line)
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
