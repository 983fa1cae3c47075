/** The WebSocket of a page, to the relay or directly to a host. After a disconnect, a guest's page reloads and tries to reconnect. */
import { trySetItem } from '../app/storage/localstorage.ts'
import { define } from '../base/define.ts'
import { HEARTBEAT, DEFAULT_PORT, getOwn } from '../base/protocol.ts'
import { forgetKey } from './key.ts'
import { bindHandler, dispatchMessage, message } from './messages.ts'
import { reclaimRoom } from './room.ts'
import { useWorkerTimers } from './timers.ts'

declare global {
  interface Game {
    ws?: WebSocket
    /** This page is connected to a lobby. */
    onlinehall?: boolean
    /** The address that players see for the room. */
    ip?: string
  }
  interface Status {
    /** The address of the connection, with its port. */
    ip?: string
    connectCallback?: (success: boolean) => void
    /** Called when a host or the relay refuses this page. Shows the form of the entry screen again. */
    connectDenied?: () => void
    /** "asking": this page has asked a host for a seat. "seated": the host has admitted this page. */
    joinState?: 'asking' | 'seated'
  }
}

const MAX_RECENT_ADDRESSES = 5
export const ROOM_CLOSED = '房主已离开，房间已关闭'
const SPECTATING_ENDED = '连接已断开，旁观结束'
const DENIAL_MESSAGES: Record<string, string> = {
  banned: '加入失败：房间拒绝你加入',
  version: '加入失败：版本不匹配',
  gaming: '加入失败：游戏已开始',
  number: '加入失败：房间已满',
  key: '您的游戏版本过低，请升级到最新版',
  moved: '你已在另一个页面回到房间',
}
/** The timeout for opening a connection, and the longest silence of the relay, which sends a heartbeat every minute. */
const TIMEOUT_MS = { connect: 10_000, relay: 80_000 }

/** How long a page keeps retrying after the relay has first refused its key. */
const RETRY_PERIOD_MS = 60_000

/** The only messages that a host may send before it has admitted this page, by `joinState`. */
const JOIN_MESSAGES: Record<string, unknown[]> = { lobby: ['opened'], asking: ['init', 'reinit'] }
/** The only messages that the relay may send while this page is in contact with a host. */
const CLOSE_MESSAGES: unknown[] = ['denied', 'selfclose']

/** Returns the handler of a message. Host and relay share one connection, and `joinState` tells which of them has sent the message. */
const findHandler = (name: unknown, args: unknown[]): (() => void) | undefined => {
  const { joinState = 'lobby' } = _status
  const isJoinMessage = Object.values(JOIN_MESSAGES).flat().includes(name)
  const isFromHost = joinState === 'seated' ? !isJoinMessage : !game.onlineroom && JOIN_MESSAGES[joinState].includes(name)
  if (isFromHost && !CLOSE_MESSAGES.includes(name)) return bindHandler(message.client, name, () => get.parsedResult(args))
  if (joinState === 'lobby' || CLOSE_MESSAGES.includes(name)) return bindHandler(message.relay, name, () => args)
}

/** Calls the callback of `game.connect`. Returns false if there is none. */
const reportResult = (success: boolean): boolean => {
  const { connectCallback } = _status
  delete _status.connectCallback
  connectCallback?.(success)
  return !!connectCallback
}

/** Forgets the room, so that the page does not reconnect to it. Keeps the player's id, by which the host would still recognize them. */
export const clearReconnectRoom = (): void => {
  game.saveConfig('tmp_user_roomId')
  game.saveConfig('reconnect_info', [_status.ip, game.onlineID])
}

/** Returns whether the page shows the result of a lobby game. Such a page stays open after a disconnect. */
const isShowingResult = (): boolean => _status.over && !!(game.servermode || game.onlinehall)

/** Makes the next page start in online mode. */
const startOnlineNext = (): void => void trySetItem(lib.configprefix + 'directstart')

const sleep = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms))

/** Reloads the page to reconnect, unless it still shows the result of a game. */
const reloadAfterDisconnect = (): void => {
  const wasSeated = _status.joinState === 'seated'
  if (isShowingResult()) {
    if (wasSeated && game.onlineID && !game.servermode) ui.create.exit(true)
    return
  }
  if (wasSeated && !game.onlineID) alert(SPECTATING_ENDED)
  startOnlineNext()
  ui.create.connecting()
  // Without a network, a reload would end on an error page, which Firefox does not leave by itself.
  void game.waitForFile(location.href).then(() => game.reload())
}

export const clearReconnectInfo = (): void => {
  for (const key of ['tmp_owner_roomId', 'tmp_user_roomId', 'reconnect_info']) game.saveConfig(key)
}

export const saveRecentAddress = (): void => {
  const ip = _status.ip!
  void game.changeConfig<string[]>('recentIP', [], (known) => [...new Set([ip, ...known])].slice(0, MAX_RECENT_ADDRESSES))
}

let heartbeatTimer: ReturnType<typeof setTimeout> | undefined

/** Time to read pending messages before the connection is dropped. A device that wakes up runs its timers before it reads messages. */
const READ_PENDING_MS = 1000

const restartHeartbeatTimer = (): void => {
  clearTimeout(heartbeatTimer)
  if (!game.onlinehall) return
  heartbeatTimer = setTimeout(() => (heartbeatTimer = setTimeout(dropConnection, READ_PENDING_MS)), TIMEOUT_MS.relay)
}

const handlers = {
  onopen(): void {
    window.addEventListener('pagehide', startOnlineNext)
    reportResult(true)
  },
  onmessage(this: WebSocket, { data }: MessageEvent): void {
    restartHeartbeatTimer()
    if (data === HEARTBEAT) this.send(HEARTBEAT)
    else dispatchMessage(data, findHandler)
  },
  onerror(): void {
    if (!reportResult(false)) game.showAlert('连接失败')
  },
  onclose(): void {
    clearTimeout(heartbeatTimer)
    reportResult(false)
    if (game.online) reloadAfterDisconnect()
    game.online = false
    delete game.ws
    delete _status.joinState
    if (game.onlineroom) reclaimRoom()
  },
}
lib.element.ws = handlers

const closeConnection = (): void => {
  // Stops `onclose` from showing another message about the disconnect.
  delete _status.joinState
  game.ws?.close()
}

/** Closes a socket and ignores its further events. */
const abandonSocket = (socket: WebSocket): void => {
  clearTimeout(heartbeatTimer)
  Object.assign(socket, Object.fromEntries(Object.keys(handlers).map((name) => [name, null]))).close()
}

/** Handles a dead connection at once. The close event would wait for a reply from the other side. */
const dropConnection = (): void => {
  abandonSocket(game.ws!)
  handlers.onclose()
}

/** After a change of the network the old connection is dead, but the browser does not report it. */
window.addEventListener('online', () => game.ws?.readyState === WebSocket.OPEN && dropConnection())

const connectionFunctions = {
  /** Waits until the web server responds. Returns whether it has the file. */
  async waitForFile(url: string): Promise<boolean> {
    while (location.protocol.startsWith('http')) {
      const request = fetch(url, { cache: 'no-store', signal: AbortSignal.timeout(TIMEOUT_MS.connect) })
      const status = await request.then((response) => response.status).catch(() => 0)
      if (status && status < 500) return status < 400
      await sleep(1000)
    }
    return false
  },
  connect(address: string, callback?: (success: boolean) => void): void {
    if (game.online) return
    // A guest's page forbids new workers, and Firefox also stops one that has just been created.
    useWorkerTimers()
    const port = address.includes(':') ? Number.parseFloat(address.split(':').at(-1)!) : 0
    if (!port || !Number.isInteger(port)) address += `:${DEFAULT_PORT}`
    _status.connectCallback = callback
    if (game.ws) {
      abandonSocket(game.ws)
      delete game.ws
      delete _status.joinState
    }
    try {
      // The server of a page that was loaded over https also encrypts WebSockets.
      const scheme = new URL('https://' + address).origin === location.origin ? 'wss://' : 'ws://'
      const socket = (game.ws = Object.assign(new WebSocket(scheme + address), handlers))
      setTimeout(() => socket.readyState === WebSocket.CONNECTING && socket.close(), TIMEOUT_MS.connect)
      _status.ip = address
    } catch (error) {
      // A page that was loaded over https may not open an unencrypted WebSocket.
      game.showAlert((error as Error).name === 'SecurityError' ? '请用http://打开本页面再联机' : '错误：无效联机地址')
      reportResult(false)
    }
  },
  /** Sends a message to the host, or to the relay if the first argument is "server". */
  send(...content: unknown[]): void {
    if (game.ws?.readyState !== WebSocket.OPEN) return
    if (typeof content[0] === 'function') content.unshift('exec')
    game.ws.send(JSON.stringify(get.stringifiedResult(content)))
  },
}
define(game, connectionFunctions)

/** Returns whether this page should retry after a refusal. On a slow connection, its key may have reached the relay too late. */
const canRetry = (): boolean => {
  const { refused_at = 0 } = lib.config
  const periods = (Date.now() - refused_at) / RETRY_PERIOD_MS
  // The last retry period began long ago, so start a new one.
  if (periods >= 2) game.saveConfig('refused_at', Date.now())
  return periods < 1 || periods >= 2
}

define(message.relay, {
  denied(reason: unknown) {
    if (reason === 'key' && (game.onlineroom || (game.onlineID && canRetry()))) return closeConnection()
    if (reason === 'taken') forgetKey()
    // Another tab has taken over the seat. Store this in the history state, which belongs to this tab only.
    if (reason === 'moved') window.history.replaceState({ lobby: !!game.onlinehall }, '')
    // Forget the room or key. Otherwise, the reloaded page would be refused again.
    else if (reason === 'key' || (game.online && !game.onlinehall)) clearReconnectInfo()
    else if (game.online) clearReconnectRoom()
    game.onlineroom = false
    const text = getOwn(DENIAL_MESSAGES, reason)
    // An online page reloads next. `alert` delays the reload until the player has read the message.
    if (text) (game.online ? alert : game.showAlert)(text)
    closeConnection()
    _status.connectDenied?.()
  },
  /** The relay sends this when the guest's room has been closed. */
  selfclose() {
    if (game.online && !isShowingResult()) {
      clearReconnectRoom()
      alert(ROOM_CLOSED)
    }
    closeConnection()
  },
})

declare global {
  interface Game extends Of<typeof connectionFunctions> {}
}
