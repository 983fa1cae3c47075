/** The one socket of a page: to a host that listens itself, or to the relay. To lose it means a new page, which tries to come back. */
import { trySetItem } from '../app/storage/localstorage.ts'
import { define } from '../base/define.ts'
import { HEARTBEAT, PORT, getOwn } from '../base/protocol.ts'
import { forgetKey } from './key.ts'
import { callOf, dispatch, message } from './messages.ts'
import { reclaimRoom } from './room.ts'

declare global {
  interface Game {
    ws?: WebSocket
    /** This page has come through the lobby. */
    onlinehall?: boolean
    /** Where the room is found. */
    ip?: string
  }
  interface Status {
    /** The address that was opened, with its port. */
    ip?: string
    connectCallback?: (success: boolean) => void
    /** Brings back the entry screen's form. */
    connectDenied?: () => void
    /** A host has answered: from now on it speaks, not the lobby. With "seated" this page shows its room. */
    joinState?: 'asking' | 'seated'
  }
}

const RECENT = 5
export const CLOSED = '房主已离开，房间已关闭'
const WATCHED = '连接已断开，旁观结束'
const DENIALS: Record<string, string> = {
  banned: '加入失败：房间拒绝你加入',
  version: '加入失败：版本不匹配',
  gaming: '加入失败：游戏已开始',
  number: '加入失败：房间已满',
  key: '您的游戏版本过低，请升级到最新版',
  moved: '你已在另一个页面回到房间',
}
/** Milliseconds without a word after which a line is dead: of an attempt, and of the relay, whose heartbeats come every minute. */
const TIMEOUT = { attempt: 10_000, relay: 80_000 }

/** Milliseconds for which a refused page comes again. After twice that time the refusal is forgotten. */
const REFUSAL = 60_000

/** What a host may say before it has let this page in, and the relay after that. */
const WAY_IN: Record<string, unknown[]> = { lobby: ['opened'], asking: ['init', 'reinit'] }
const WAY_OUT: unknown[] = ['denied', 'selfclose']

/** Host and relay speak on the same line: who is meant follows from where the page is. */
const route = (name: unknown, args: unknown[]): (() => void) | undefined => {
  const { joinState: visiting = 'lobby' } = _status
  const isEntrance = Object.values(WAY_IN).flat().includes(name)
  const fromHost = visiting === 'seated' ? !isEntrance : !game.onlineroom && WAY_IN[visiting].includes(name)
  if (fromHost && !WAY_OUT.includes(name)) return callOf(message.client, name, () => get.parsedResult(args))
  if (visiting === 'lobby' || WAY_OUT.includes(name)) return callOf(message.relay, name, () => args)
}

/** False when nobody waits to hear how the attempt went. */
const report = (success: boolean): boolean => {
  const { connectCallback } = _status
  delete _status.connectCallback
  connectCallback?.(success)
  return !!connectCallback
}

/** The room has gone. Its guest is not led there again, but would still be known there. */
export const clearReconnectRoom = (): void => {
  game.saveConfig('tmp_user_roomId')
  game.saveConfig('reconnect_info', [_status.ip, game.onlineID])
}

/** After a game in the lobby the result stays on screen, and its control leads on. */
const stays = (): boolean => _status.over && !!(game.servermode || game.onlinehall)

/** The next page begins online, without the choice of a mode. */
const comeBack = (): void => void trySetItem(lib.configprefix + 'directstart')

/** Whoever has a seat is led back to it. */
const leaveTable = (): void => {
  const cutOff = _status.joinState === 'seated'
  if (stays()) {
    if (cutOff && game.onlineID && !game.servermode) ui.create.exit(true)
    return
  }
  if (cutOff && !game.onlineID) alert(WATCHED)
  comeBack()
  game.reload()
}

export const clearReconnectInfo = (): void => {
  for (const key of ['tmp_owner_roomId', 'tmp_user_roomId', 'reconnect_info']) game.saveConfig(key)
}

export const saveRecentAddress = (): void => {
  const ip = _status.ip!
  void game.changeConfig<string[]>('recentIP', [], (known) => [...new Set([ip, ...known])].slice(0, RECENT))
}

let alarm: ReturnType<typeof setTimeout> | undefined

const handlers = {
  onopen(): void {
    window.addEventListener('pagehide', comeBack)
    report(true)
  },
  onmessage(this: WebSocket, { data }: MessageEvent): void {
    clearTimeout(alarm)
    if (game.onlinehall) alarm = setTimeout(loseLine, TIMEOUT.relay)
    if (data === HEARTBEAT) this.send(HEARTBEAT)
    else dispatch(data, route)
  },
  onerror(): void {
    if (!report(false)) game.showAlert('连接失败')
  },
  onclose(): void {
    clearTimeout(alarm)
    report(false)
    if (game.online) leaveTable()
    game.online = false
    delete game.ws
    delete _status.joinState
    if (game.onlineroom) reclaimRoom()
  },
}
lib.element.ws = handlers

/** The player has been told why. */
const hangUp = (): void => {
  delete _status.joinState
  game.ws?.close()
}

/** What still comes of this socket counts no more. */
const abandon = (socket: WebSocket): void => {
  clearTimeout(alarm)
  Object.assign(socket, Object.fromEntries(Object.keys(handlers).map((name) => [name, null]))).close()
}

/** The browser would wait for the other side to agree that the socket is closed. */
const loseLine = (): void => {
  abandon(game.ws!)
  handlers.onclose()
}

/** Another network: the old line is dead, and nobody will say so. */
window.addEventListener('online', () => game.ws?.readyState === WebSocket.OPEN && loseLine())

const sockets = {
  connect(address: string, callback?: (success: boolean) => void): void {
    if (game.online) return
    const port = address.includes(':') ? Number.parseFloat(address.split(':').at(-1)!) : 0
    if (!port || !Number.isInteger(port)) address += `:${PORT}`
    _status.connectCallback = callback
    if (game.ws) {
      abandon(game.ws)
      delete game.ws
      delete _status.joinState
    }
    try {
      const socket = (game.ws = Object.assign(new WebSocket('ws://' + address), handlers))
      setTimeout(() => socket.readyState === WebSocket.CONNECTING && socket.close(), TIMEOUT.attempt)
      _status.ip = address
    } catch (error) {
      // A page that came over https may not open the line, which is not encrypted.
      game.showAlert((error as Error).name === 'SecurityError' ? '请用http://打开本页面再联机' : '错误：无效联机地址')
      report(false)
    }
  },
  /** From a guest to its host; with "server" in front, to the relay. */
  send(...frame: unknown[]): void {
    if (game.ws?.readyState !== WebSocket.OPEN) return
    if (typeof frame[0] === 'function') frame.unshift('exec')
    game.ws.send(JSON.stringify(get.stringifiedResult(frame)))
  },
}
define(game, sockets)

/** On a slow line the key came too late. A relay that goes on refusing knows no such pages. */
const comesAgain = (): boolean => {
  const { refused_at = 0 } = lib.config
  const periods = (Date.now() - refused_at) / REFUSAL
  if (periods >= 2) game.saveConfig('refused_at', Date.now())
  return periods < 1 || periods >= 2
}

define(message.relay, {
  denied(reason: unknown) {
    if (reason === 'key' && (game.onlineroom || (game.onlineID && comesAgain()))) return hangUp()
    if (reason === 'taken') forgetKey()
    // The next page would knock at the same door again.
    if (reason === 'key' || (game.online && !game.onlinehall)) clearReconnectInfo()
    else if (game.online) clearReconnectRoom()
    game.onlineroom = false
    const text = getOwn(DENIALS, reason)
    // The browser's own message holds the page until it is read: a new page follows.
    if (text) (game.online ? alert : game.showAlert)(text)
    hangUp()
    _status.connectDenied?.()
  },
  /** The room's owner has gone. */
  selfclose() {
    if (game.online && !stays()) {
      clearReconnectRoom()
      alert(CLOSED)
    }
    hangUp()
  },
})

declare global {
  interface Game extends Of<typeof sockets> {}
}
