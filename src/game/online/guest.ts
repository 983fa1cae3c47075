/** A guest's page runs no rules. It shows what the host sends, and sends back the player's choices. */
import { define } from '../base/define.ts'
import { newSecret } from '../base/protocol.ts'
import { mergeMode } from '../engine/content/merge.ts'
import { createRoot } from '../engine/events/loop.ts'
import { cancelChoice } from '../engine/choices/countdown.ts'
import { noop } from './serialize.ts'
import { getBuildHash, secureGuestPage } from './security.ts'
import { message } from './messages.ts'
import { saveRecentAddress } from './socket.ts'
import { leaveWaitingRoom } from './waiting.ts'

declare global {
  interface GameEvent {
    /** On a guest's root event: the id of the question that the player is answering. */
    _resultid?: unknown
  }
}

interface JoinedRoom {
  settings: Lib['configOL']
  ip: string
  servermode?: boolean
  roomId?: number
}

/** Returns the secret that proves to the host that the same guest has reconnected. Ids are public, and prove nothing. */
const getReconnectSecret = (): string => {
  const known = game.onlineID && lib.config.reconnect_secret
  if (!known) game.saveConfig('reconnect_secret', newSecret())
  return lib.config.reconnect_secret
}

/** Sets up this page after the host has admitted it. Calls `then` when the room's mode is loaded. */
export const joinRoom = ({ settings, ip, servermode, roomId }: JoinedRoom, then: (mode: Omit<ModeModule, 'name'>) => void): void => {
  saveRecentAddress()
  // The next page must return to this room. It would not do so if it still had a room of its own to open again.
  game.saveConfig('tmp_owner_roomId')
  // `history.state` marks a tab whose seat was taken over by another tab. Now this tab has the seat again.
  if (window.history.state) window.history.replaceState(null, '')
  secureGuestPage()
  Object.assign(game, { online: true, ip, servermode, roomId })
  Object.assign(_status, { connectMode: true, joinState: 'seated' })
  Object.assign(lib, { configOL: settings, playerOL: {}, cardOL: {} })
  const inRoom = typeof roomId === 'number'
  game.saveConfig('reconnect_info', [_status.ip, game.onlineID, ...(servermode && inRoom ? [roomId] : [])])
  if (!servermode) game.saveConfig('tmp_user_roomId', roomId)
  game.clearConnect()
  game.clearArena()
  for (const pack of Object.values(lib.characterPack)) for (const id in pack) lib.character[id] ??= pack[id]
  game.loadModeAsync(settings.mode, (mode) => {
    // The connection was lost while the mode was loading, so this page is about to reload.
    if (!game.online) return
    mergeMode(settings.mode, mode)
    game.finishCards()
    _status.event = createRoot()
    _status.paused = false
    game.createEvent('game', false).setContent('startOnline')
    game.loop()
    then(mode)
    ui.create.connecting(true)
    lib.init.onfree()
  })
}

/** The steps of a guest's root event. The host's questions become its children, and their results are sent back. */
const startOnline: Steps = [
  ({ event }) => {
    event._resultid = undefined
    event._result = undefined as unknown as Result
    game.pause()
  },
  ({ event, result }) => {
    if (result) game.send('result', event._resultid && typeof result === 'object' ? { ...result, id: event._resultid } : result)
    event.goto(0)
  },
]
define(lib.element.content, { startOnline })

define(message.client, {
  opened() {
    const { connect_avatar: avatar, connect_nickname: nickname, banned_info } = lib.config
    _status.joinState = 'asking'
    game.send(
      'init',
      lib.versionOL,
      { id: game.onlineID ?? null, avatar, nickname, secret: getReconnectSecret(), build: getBuildHash() },
      banned_info,
    )
    if (ui.connecting && !ui.connecting.splashtimeout) ui.connecting.firstChild!.textContent = '重连成功'
  },
  init(id: string, settings: Lib['configOL'], ip: string, servermode?: boolean, roomId?: number) {
    game.onlineID = id
    joinRoom({ settings, ip, servermode, roomId }, () => {
      ui.create.roomInfo()
      ui.create.chat()
      ui.create.connectPlayers(servermode ? get.modetrans(settings, true)! : ip)
      game.send('inited')
    })
  },
  gameStart() {
    leaveWaitingRoom()
    _status.gameStarted = true
    ui.showSystemButtons()
    game.showHistory()
  },
  exec(call: unknown, ...args: unknown[]) {
    // This build does not have the function: the host runs another version.
    if (call === noop) message.relay.denied('version')
    else if (typeof call === 'function') call(...args)
  },
  /** The host sends this when another player has answered the question. */
  cancel(id: unknown) {
    const { event, paused, imchoosing } = _status
    // While the player chooses a button for a skill, the question is the parent event.
    const question = [event, event.parent].find((each) => each?.id === id)
    if (!id || !question || !event.isMine() || !paused || !imchoosing) return
    if (event !== question) ui.click.cancel()
    if (_status.event === question) cancelChoice(question)
  },
  createDialog(id: number, ...items: any[]) {
    ui.create.dialog(...items).videoId = id
  },
  closeDialog(id: number) {
    get.idDialog(id)?.close()
  },
  log(items: unknown) {
    if (Array.isArray(items)) for (const item of items) console.log(item)
  },
})
