/** Messages from a guest about its own seat. */
import { define } from '../base/define.ts'
import { isRecord, readText } from '../base/protocol.ts'
import { MAX_MESSAGE_LENGTH } from '../view/screen/chat.ts'
import { showNickname, findGuestSeat } from './connections.ts'
import { message } from './messages.ts'

/** Chat messages of a guest above this limit are ignored. */
const MAX_CHATS_PER_SECOND = 4

/** Returns the guest's seat in the running game, or undefined in the waiting room. */
const findPlayingSeat = (guest: Connection): Player | undefined => (_status.waitingForPlayer ? undefined : findGuestSeat(guest))

const setAutoPlay = (guest: Connection, isAuto: boolean): void => {
  const seat = findPlayingSeat(guest)
  if (seat) showNickname(Object.assign(seat, { isAuto }), isAuto ? ' - 托管' : '')
}

/** Times of each guest's last chat messages. */
const chatTimes = new WeakMap<Connection, number[]>()

const isRateLimited = (guest: Connection): boolean => {
  const times = chatTimes.get(guest) ?? []
  const now = performance.now()
  if (times.length === MAX_CHATS_PER_SECOND && now - times[0] < 1000) return true
  chatTimes.set(guest, [...times, now].slice(-MAX_CHATS_PER_SECOND))
  return false
}

define(message.server, {
  /** Receives a guest's answer to a choice. If it is not an object, the AI chooses. */
  result(answer) {
    findPlayingSeat(this)?.unwait(get.is.object(answer) && isRecord(answer) ? answer : 'ai')
  },
  chat(id, text) {
    const line = readText(text, MAX_MESSAGE_LENGTH)
    if (id === this.id && line && !isRateLimited(this)) findGuestSeat(this)?.chat(line)
  },
  giveup(seat) {
    if (!seat || seat !== findPlayingSeat(this) || !seat.mayGiveUp || !seat.isAlive() || _status.over) return
    seat.mayGiveUp = false
    game.giveUp(seat)
  },
  auto() {
    setAutoPlay(this, true)
  },
  unauto() {
    setAutoPlay(this, false)
  },
  /** Ignores the message, because a host never runs code from a guest. */
  exec() {},
  log(...texts) {
    for (const text of texts) console.log(typeof text === 'string' ? text : JSON.stringify(get.stringifiedResult(text)))
  },
} satisfies Lib['message']['server'])
