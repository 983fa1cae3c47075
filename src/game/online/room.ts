/** The room of this page in the lobby. A host that is cut off keeps its game and takes the room back; its guests come back by themselves. */
import { define } from '../base/define.ts'
import { type RoomEntry, newSecret } from '../base/protocol.ts'
import { seatOf } from './connections.ts'
import { sendKey } from './key.ts'
import { message } from './messages.ts'
import { startGracePeriod, endGracePeriod, markReconnected } from './grace.ts'

/** Milliseconds. The relay keeps the room as long. */
const TIMEOUT = 30_000
const REST = 1000

/** Tells the relay that the room is this page's. */
const secret = newSecret()
let seeking = false
let unanswered: ReturnType<typeof setTimeout> | undefined

/** How the room looks in the lobby. */
const look = (): [nickname?: string, avatar?: string] => {
  const { connect_nickname, connect_avatar } = lib.config
  return [_status.onlinenickname ?? connect_nickname, _status.onlineavatar ?? connect_avatar]
}

const seek = (): void =>
  game.connect(_status.ip!, (open) => {
    if (!open) return void setTimeout(seek, REST)
    seeking = false
    sendKey()
    game.send('server', 'regain', game.roomId, secret, ...look(), !!window.isTavrikServer)
  })

/** A relay that keeps no rooms has freed this one, and does not know what it is asked. */
export const reclaimFreedRoom = (rooms: RoomEntry[]): void => {
  if (!rooms[game.roomId!]) unanswered = setTimeout(() => game.send('server', 'enter', game.roomId, ...look()), REST)
}

const goOnAlone = (): void => game.showAlert('连接中断，离线的座位由电脑代管')

/** The game stands meanwhile: what happens now would reach nobody. */
export const reclaimRoom = (): void => {
  if (seeking) return
  seeking = true
  const { clients } = lib.host ?? { clients: [] }
  // After the game nobody is expected, but the host's next page could not regain the room.
  if (_status.over) startGracePeriod(TIMEOUT, () => {})
  // Whoever plays alone by now is not held up again, however often the line is lost.
  else if (clients.length || _status.waitingForPlayer) startGracePeriod(TIMEOUT, goOnAlone, clients.map(seatOf))
  if (_status.protectingroom) ui.create.connecting()
  for (const guest of clients.slice()) guest.close()
  setTimeout(seek, REST)
}

define(message.relay, {
  regained(successful: boolean) {
    clearTimeout(unanswered)
    game.onlineroom = successful
    if (lib.host) game.publishRoom()
    if (!successful) game.showAlert('房间已被他人使用，离线的座位由电脑代管')
    if (!successful || _status.waitingForPlayer) endGracePeriod()
    else markReconnected()
    if (ui.connecting) ui.connecting.firstChild!.textContent = '正在等待其他玩家返回...'
  },
})

const publishing = {
  /** Tells the lobby how the room is set. */
  publishRoom(): void {
    if (game.onlineroom) game.send('server', 'config', lib.configOL, secret)
  },
}
define(game, publishing)

/** The room ends with this page: without a secret it is not kept. How the line is closed does not say so on every way to the relay. */
const giveUpRoom = (): void => {
  if (game.onlineroom) game.send('server', 'config', lib.configOL)
}
window.addEventListener('pagehide', giveUpRoom)

declare global {
  interface Game extends Of<typeof publishing> {}
}
