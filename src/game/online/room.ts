/** A host's room in the lobby. After a disconnect the host keeps its game and reclaims the room. Its guests reconnect by themselves. */
import { define } from '../base/define.ts'
import { type RoomEntry, newSecret } from '../base/protocol.ts'
import { findGuestSeat } from './connections.ts'
import { sendKey } from './key.ts'
import { message } from './messages.ts'
import { startGracePeriod, endGracePeriod, markReconnected } from './grace.ts'

/** How long the game waits for the host and the guests to reconnect. The relay keeps the room for the same time. */
const RECLAIM_TIMEOUT_MS = 30_000
const RETRY_DELAY_MS = 1000

/** Proves to the relay that this page owns its room. */
const roomSecret = newSecret()
let isReconnecting = false
let reclaimTimer: ReturnType<typeof setTimeout> | undefined

/** The nickname and avatar that the lobby shows for the room. */
const getProfile = (): [nickname?: string, avatar?: string] => {
  const { connect_nickname, connect_avatar } = lib.config
  return [_status.onlinenickname ?? connect_nickname, _status.onlineavatar ?? connect_avatar]
}

const reconnectToRelay = (): void =>
  game.connect(_status.ip!, (open) => {
    if (!open) return void setTimeout(reconnectToRelay, RETRY_DELAY_MS)
    isReconnecting = false
    sendKey()
    game.send('server', 'regain', game.roomId, roomSecret, ...getProfile(), !!window.isTavrikServer)
  })

/** Opens the room again if the relay has freed it. Only needed for relays that do not support the message `regain`. */
export const reclaimFreedRoom = (rooms: RoomEntry[]): void => {
  if (!rooms[game.roomId!]) reclaimTimer = setTimeout(() => game.send('server', 'enter', game.roomId, ...getProfile()), RETRY_DELAY_MS)
}

const showAutoPlayNotice = (): void => game.showAlert('连接中断，离线的座位由AI托管')

/** Pauses the game until the room is reclaimed, because the guests would miss what happens. */
export const reclaimRoom = (): void => {
  if (isReconnecting) return
  isReconnecting = true
  const { clients } = lib.host ?? { clients: [] }
  // After a game, block the restart button for a while: it reloads the page, which then could not reclaim the room.
  if (_status.over) startGracePeriod(RECLAIM_TIMEOUT_MS, () => {})
  // A running game without guests has nobody to wait for.
  else if (clients.length || _status.waitingForPlayer) startGracePeriod(RECLAIM_TIMEOUT_MS, showAutoPlayNotice, clients.map(findGuestSeat))
  if (_status.protectingroom) ui.create.connecting()
  for (const guest of clients.slice()) guest.close()
  setTimeout(reconnectToRelay, RETRY_DELAY_MS)
}

define(message.relay, {
  regained(successful: boolean) {
    clearTimeout(reclaimTimer)
    game.onlineroom = successful
    if (lib.host) game.publishRoom()
    if (!successful) game.showAlert('房间已被他人使用，离线的座位由AI托管')
    if (!successful || _status.waitingForPlayer) endGracePeriod()
    else markReconnected()
    if (ui.connecting) ui.connecting.firstChild!.textContent = '正在等待其他玩家返回...'
  },
})

const roomFunctions = {
  /** Sends the room's settings to the lobby. */
  publishRoom(): void {
    if (game.onlineroom) game.send('server', 'config', lib.configOL, roomSecret)
  },
}
define(game, roomFunctions)

/**
 * Publishes the room without its secret. The relay then closes the room as soon as this page disconnects. The close code is not enough,
 * because it may not arrive.
 */
const giveUpRoom = (): void => {
  if (game.onlineroom) game.send('server', 'config', lib.configOL)
}
window.addEventListener('pagehide', giveUpRoom)

declare global {
  interface Game extends Of<typeof roomFunctions> {}
}
