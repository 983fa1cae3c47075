/** The connections of a host to its guests: direct WebSockets on a desktop, otherwise through the relay. */
import type { ShellSocket } from '../../shell/shell.ts'
import { askBeforeLeaving } from '../app/storage/reload.ts'
import { define } from '../base/define.ts'
import { DEFAULT_PORT } from '../base/protocol.ts'
import { bindHandler, dispatchMessage, message } from './messages.ts'
import { pingRelay, receivePendingMessages } from './ping.ts'
import { useWorkerTimers } from './timers.ts'

declare global {
  interface Connection {
    ws: ShellSocket
    /** The guest's id, which becomes the `playerid` of its seat. */
    id: string
    closed: boolean
    /** The guest has a seat or is a spectator. Before that, only `init` is accepted. */
    admitted?: boolean
    /** The guest's page has loaded the room. */
    inited?: boolean
    /** Messages that are queued while the guest builds the table. */
    backlog?: string[]
    nickname?: string
    avatar?: string
    /** A text that only this guest knows. It proves the guest's identity after a reconnect. */
    secret?: string
    send(call: string | RemoteFunction<any[]>, ...args: unknown[]): Connection
    close(): Connection
  }
  interface HostRecord {
    clients: Connection[]
    observing: Connection[]
    /** Random tokens that identify banned guests. */
    banned: string[]
    /** The answers of the seats, by `playerid`. `PENDING_ANSWER` stands for a missing answer. */
    torespond: Record<string, any>
    torespondtimeout: Record<string, ReturnType<typeof setTimeout>>
  }
  interface Lib {
    /** Set on a page that hosts a room. */
    host?: HostRecord
    /** Connections through the relay, by the guest's id at the relay. */
    wsOL?: Map<unknown, RelayedSocket>
  }
  interface Ui {
    /** The button that removes all spectators. */
    removeObserve?: HTMLDivElement
  }
}

/** Connections that have not asked for a seat after this time are closed. The page of a real guest asks at once. */
const ADMISSION_TIMEOUT_MS = 10_000

interface RelayedSocket extends ShellSocket {
  wsid: string
  onmessage?(text: string): void
  onclose?(): void
}

/** Updates the status panel of a dedicated host. */
export const showOnPanel = (field: 'count' | 'status', text: string | number): void => {
  const cell = document.getElementById('server_' + field)
  if (cell) cell.textContent = String(text)
}

/** Shows a seat's nickname on every page, with a suffix such as 离线. */
export const showNickname = (seat: Player, suffix = ''): void =>
  game.broadcastAll((seat: Player, text: string) => seat.setNickname(text), seat, seat.nickname + suffix)

export const findGuestSeat = (guest: Connection): Player | undefined =>
  [...(game.connectPlayers ?? []), ...Object.values(lib.playerOL!)].find(({ ws }) => ws === guest)

const disconnectSeat = (seat: Player): void => {
  if (!_status.waitingForPlayer) {
    showNickname(seat, ' - 离线')
    return seat.unwait('ai')
  }
  if (game.onlinezhu === seat.playerid) game.onlinezhu = null
  seat.uninitOL()
  Object.assign(seat, { playerid: undefined, ws: undefined })
  game.updateWaiting()
}

export const sendText = ({ ws, backlog }: Connection, text: string): void => {
  try {
    if (backlog) backlog.push(text)
    else ws.send(text)
  } catch {
    ws.close()
  }
}

const client = {
  send(this: Connection, ...content: unknown[]): Connection {
    if (this.closed) return this
    if (typeof content[0] === 'function') content.unshift('exec')
    sendText(this, JSON.stringify(content.map((value) => get.stringifiedResult(value))))
    return this
  },
  close(this: Connection): Connection {
    if (this.closed) return this
    const { clients, observing } = lib.host!
    this.closed = true
    this.ws.close()
    clients.remove(this)
    observing.remove(this)
    showOnPanel('count', clients.length)
    if (!observing.length) {
      ui.removeObserve?.remove()
      delete ui.removeObserve
    }
    const seat = findGuestSeat(this)
    if (seat) disconnectSeat(seat)
    return this
  },
}

const relayedSocketMethods: Omit<RelayedSocket, 'wsid'> & ThisType<RelayedSocket> = {
  send(text) {
    game.send('server', 'send', this.wsid, text)
  },
  on(type, listener) {
    Object.assign(this, { ['on' + type]: listener })
  },
  close() {
    if (lib.wsOL!.delete(this.wsid)) game.send('server', 'close', this.wsid)
  },
}
define(lib.element, { client, nodews: relayedSocketMethods })

const initMethods = {
  /** Called when a guest has connected. */
  connection(ws: ShellSocket & { wsid?: string }): void {
    const guest: Connection = Object.assign(Object.create(client), { ws, id: ws.wsid ?? get.id(), closed: false })
    showOnPanel('count', lib.host!.clients.push(guest))
    ws.on('message', (text) => {
      if (guest.closed) return
      dispatchMessage(text, (name, args) => {
        const isExpected = (name === 'init') !== !!guest.admitted
        return isExpected ? bindHandler(message.server, name, () => get.parsedResult(args), guest) : undefined
      })
    })
    ws.on('close', () => guest.close())
    guest.send('opened')
    setTimeout(async () => {
      await receivePendingMessages()
      if (!guest.admitted) guest.close()
    }, ADMISSION_TIMEOUT_MS)
  },
}

/** Accepts guests who connect directly to this machine, without a lobby. */
const listenForGuests = async (): Promise<void> => {
  try {
    game.ip = await window.shell?.listen?.(DEFAULT_PORT, lib.init.connection)
    if (ui.connectStartBar) ui.connectStartBar.textContent = game.ip ?? ''
  } catch {
    game.showAlert(`无法启动服务器：端口${DEFAULT_PORT}已被占用`)
  }
}

/** Returns a warning if leaving the page would end the guests' game, and otherwise false. Dedicated hosts reload without a question. */
const getLeaveWarning = (): string | false =>
  !window.isTavrikServer &&
  lib.configOL.gameStarted &&
  !_status.over &&
  lib.host!.clients.length > 0 &&
  '其他玩家的游戏也会结束，是否离开？'

const serverFunctions = {
  createServer(): void {
    lib.host = { clients: [], observing: [], banned: [], torespond: {}, torespondtimeout: {} }
    // Server programs read the guests from `lib.node`. Do not set it for "hall", a dedicated host that a player started in a browser:
    // there, `lib.node` would mean a desktop app.
    if (window.isTavrikServer && window.isTavrikServer !== 'hall') lib.node = { ...lib.node, clients: lib.host.clients }
    Object.assign(lib, { playerOL: {}, cardOL: {}, wsOL: new Map() })
    useWorkerTimers()
    askBeforeLeaving(getLeaveWarning)
    ui.create.roomInfo()
    ui.create.chat()
    if (game.onlineroom) pingRelay()
    else void listenForGuests()
  },
}
define(lib.init, initMethods)
define(game, serverFunctions)

define(message.relay, {
  onconnection(wsid: string) {
    if (!lib.wsOL) return
    const socket: RelayedSocket = Object.assign(Object.create(relayedSocketMethods), { wsid })
    lib.wsOL.set(wsid, socket)
    lib.init.connection(socket)
  },
  onmessage: (wsid: string, text: string) => lib.wsOL?.get(wsid)?.onmessage?.(text),
  onclose: (wsid: string) => lib.wsOL?.get(wsid)?.onclose?.(),
})

declare global {
  interface Init extends Of<typeof initMethods> {}
  interface Game extends Of<typeof serverFunctions> {}
}
