/** A host keeps a record of each guest's socket: a real one on a desktop, or one that goes through the relay. */
import type { ShellSocket } from '../../shell/shell.ts'
import { askBeforeLeaving } from '../app/storage/reload.ts'
import { define } from '../base/define.ts'
import { PORT } from '../base/protocol.ts'
import { callOf, dispatch, message } from './messages.ts'
import { useWorkerTimers } from './timers.ts'

declare global {
  interface Connection {
    ws: ShellSocket
    /** Becomes the `playerid` of the guest's seat. */
    id: string
    closed: boolean
    /** It was given a seat, or leave to look on. Until then it may only ask for that. */
    admitted?: boolean
    /** Its page shows the room. */
    inited?: boolean
    /** What has happened since the table was sent to a guest who is still building it. */
    backlog?: string[]
    nickname?: string
    avatar?: string
    /** Proves the guest when it comes back. */
    secret?: string
    send(call: string | Call<any[]>, ...args: unknown[]): Connection
    close(): Connection
  }
  interface HostRecord {
    clients: Connection[]
    observing: Connection[]
    /** Tokens of those who were turned out. */
    banned: string[]
    /** The seats that are waited for, by `playerid`, and their answers as they come in. */
    torespond: Record<string, any>
    torespondtimeout: Record<string, ReturnType<typeof setTimeout>>
  }
  interface Lib {
    /** On a page that hosts a room. */
    host?: HostRecord
    /** The guests of a room in the lobby, by their ids at the relay. */
    wsOL?: Map<unknown, Relayed>
  }
  interface Ui {
    /** Sends the spectators away. */
    removeObserve?: HTMLDivElement
  }
}

interface Relayed extends ShellSocket {
  wsid: string
  onmessage?(text: string): void
  onclose?(): void
}

/** Fills a line of the panel that a page shows which only hosts. */
export const showOnPanel = (line: 'count' | 'status', text: string | number): void => {
  const cell = document.getElementById('server_' + line)
  if (cell) cell.textContent = String(text)
}

/** Says under a seat how it is played. */
export const label = (seat: Player, suffix = ''): void =>
  game.broadcastAll((seat: Player, text: string) => seat.setNickname(text), seat, seat.nickname + suffix)

/** The seat that this guest plays. */
export const seatOf = (guest: Connection): Player | undefined =>
  [...(game.connectPlayers ?? []), ...Object.values(lib.playerOL!)].find(({ ws }) => ws === guest)

const vacate = (seat: Player): void => {
  if (!_status.waitingForPlayer) {
    label(seat, ' - 离线')
    return seat.unwait('ai')
  }
  if (game.onlinezhu === seat.playerid) game.onlinezhu = null
  seat.uninitOL()
  Object.assign(seat, { playerid: undefined, ws: undefined })
  game.updateWaiting()
}

export const transmit = ({ ws, backlog }: Connection, text: string): void => {
  try {
    if (backlog) backlog.push(text)
    else ws.send(text)
  } catch {
    ws.close()
  }
}

const client = {
  send(this: Connection, ...frame: unknown[]): Connection {
    if (this.closed) return this
    if (typeof frame[0] === 'function') frame.unshift('exec')
    transmit(this, JSON.stringify(frame.map((value) => get.stringifiedResult(value))))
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
    const seat = seatOf(this)
    if (seat) vacate(seat)
    return this
  },
}

const nodews: Omit<Relayed, 'wsid'> & ThisType<Relayed> = {
  send(text) {
    game.send('server', 'send', this.wsid, text)
  },
  on(type, hear) {
    Object.assign(this, { ['on' + type]: hear })
  },
  close() {
    if (lib.wsOL!.delete(this.wsid)) game.send('server', 'close', this.wsid)
  },
}
define(lib.element, { client, nodews })

const init = {
  /** A guest has come. */
  connection(ws: ShellSocket & { wsid?: string }): void {
    const guest: Connection = Object.assign(Object.create(client), { ws, id: ws.wsid ?? get.id(), closed: false })
    showOnPanel('count', lib.host!.clients.push(guest))
    ws.on('message', (text) => {
      if (guest.closed) return
      dispatch(text, (name, args) => {
        const inTurn = (name === 'init') !== !!guest.admitted
        return inTurn ? callOf(message.server, name, () => get.parsedResult(args), guest) : undefined
      })
    })
    ws.on('close', () => guest.close())
    guest.send('opened')
  },
}

/** Without a lobby the guests come straight to this machine. */
const listen = async (): Promise<void> => {
  try {
    game.ip = await window.shell?.listen?.(PORT, lib.init.connection)
    if (ui.connectStartBar) ui.connectStartBar.textContent = game.ip ?? ''
  } catch {
    game.showAlert(`无法启动服务器：端口${PORT}已被占用`)
  }
}

/** A page that only hosts leaves by itself. */
const loss = (): string | false =>
  !window.isTavrikServer &&
  lib.configOL.gameStarted &&
  !_status.over &&
  lib.host!.clients.length > 0 &&
  '其他玩家的游戏也会结束，是否离开？'

const serving = {
  createServer(): void {
    lib.host = { clients: [], observing: [], banned: [], torespond: {}, torespondtimeout: {} }
    // Programs that keep such pages look there for guests. In a player's own browser it would mean a desktop.
    if (window.isTavrikServer && window.isTavrikServer !== 'hall') lib.node = { ...lib.node, clients: lib.host.clients }
    Object.assign(lib, { playerOL: {}, cardOL: {}, wsOL: new Map() })
    useWorkerTimers()
    askBeforeLeaving(loss)
    ui.create.roomInfo()
    ui.create.chat()
    if (!game.onlineroom) void listen()
  },
}
define(lib.init, init)
define(game, serving)

define(message.relay, {
  onconnection(wsid: string) {
    if (!lib.wsOL) return
    const socket: Relayed = Object.assign(Object.create(nodews), { wsid })
    lib.wsOL.set(wsid, socket)
    lib.init.connection(socket)
  },
  onmessage: (wsid: string, text: string) => lib.wsOL?.get(wsid)?.onmessage?.(text),
  onclose: (wsid: string) => lib.wsOL?.get(wsid)?.onclose?.(),
})

declare global {
  interface Init extends Of<typeof init> {}
  interface Game extends Of<typeof serving> {}
}
