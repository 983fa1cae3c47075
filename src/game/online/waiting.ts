/** The waiting room of an online game: eight seats, of which some are closed, and what its owner may do there. */
import { define } from '../base/define.ts'
import { AVATAR, type Settings, getOwn, isBetween, nicknameOf } from '../base/protocol.ts'
import { switchSeat } from '../view/input/rooms.ts'
import { seatOf, showOnPanel } from './connections.ts'
import { message } from './messages.ts'
import { checkedOptions } from './settings.ts'
import { clearReconnectInfo } from './socket.ts'

declare global {
  interface Game {
    connectPlayers?: Player[]
    /** On a guest: it owns the room. On a host: the `playerid` of the seat that does. */
    onlinezhu?: any
    /** Supplied by modes: why the room cannot begin as it is set, if so. */
    refuseRoom?(): string | undefined
  }
  interface Ui {
    connectStartButton?: HTMLDivElement
    connectStartBar?: HTMLDivElement
    /** The system button that leaves the room, or the lobby. */
    exitroom?: HTMLDivElement
  }
  interface Status {
    /** How the owner of a server's room looks: the room takes it along to its next game. */
    onlinenickname?: string
    onlineavatar?: string
  }
}

/** Closed, empty, or taken. */
type SeatEntry = 'disabled' | null | [nickname: string, avatar: string, playerid: string, owner?: 'zhu']

const SEATS = 8
const CLOSED = 'unselectable2'
/** The `playerid` of the host's own seat. */
const HOST = '1'

export const avatarOf = (id: unknown): string => (getOwn(lib.character, id) ? (id as string) : AVATAR)
export const isFree = (seat: Player): boolean => !seat.playerid && !seat.classList.contains(CLOSED)

const markOwner = (seat: Player, owns: boolean): void => {
  seat.node.identity.firstChild!.textContent = owns ? (lib.translate.zhu ?? '主') : ''
  seat.node.identity.dataset.color = owns ? 'zhu' : ''
}

const takeDown = (...names: ('connectStartButton' | 'connectStartBar' | 'roomInfo' | 'exitroom')[]): void => {
  for (const name of names) {
    ui[name]?.remove()
    delete ui[name]
  }
}

export const leaveWaitingRoom = (): void => {
  for (const seat of game.connectPlayers ?? []) seat.delete()
  delete game.connectPlayers
  _status.waitingForPlayer = false
  game.closeConnectMenu()
  takeDown('connectStartButton', 'connectStartBar', 'roomInfo', 'exitroom')
  for (const button of [ui.auto, ui.pause]) button.show()
}

const pressLargeButton = (): void => {
  if (!ui.connectStartButton) return
  const refusal = (!game.online || game.onlinezhu) && game.refuseRoom?.()
  if (refusal) return game.showAlert(refusal)
  takeDown('connectStartButton', 'connectStartBar')
  if (!game.online) game.resume()
  else if (game.onlinezhu) game.send('startGame')
  else {
    clearReconnectInfo()
    game.reload()
  }
}

const create = {
  /** `caption` tells where the room is found, or what is played there. */
  connectPlayers(caption = ''): void {
    game.connectPlayers = Array.from({ length: SEATS }, (_, position) => {
      const seat = ui.create.player(ui.window)
      seat.dataset.position = String(position)
      seat.classList.add('connect')
      seat.classList.toggle(CLOSED, position >= lib.configOL.number)
      return seat
    })
    ui.connectStartBar = ui.create.div('.connectbar', ui.window)
    ui.connectStartBar.textContent = caption
    const label = game.online ? '退出联机' : '开始游戏'
    ui.connectStartButton = ui.create.div('.menubutton.large.highlight.connectbutton.pointerdiv', label, ui.window, pressLargeButton)
  },
}

/** The first guest of a room without an owner becomes it, and gives the room a face in the lobby. */
const findOwner = (): void => {
  const first = game.connectPlayers!.find(({ playerid }) => playerid)
  if (game.onlinezhu || !first) return
  game.onlinezhu = first.playerid
  Object.assign(_status, { onlinenickname: first.nickname, onlineavatar: first.avatar })
  game.send('server', 'changeAvatar', first.nickname, first.avatar)
  game.publishRoom()
}

const entryOf = ({ playerid, nickname, avatar, classList }: Player): SeatEntry => {
  if (!playerid) return classList.contains(CLOSED) ? 'disabled' : null
  return playerid === game.onlinezhu ? [nickname!, avatar!, playerid, 'zhu'] : [nickname!, avatar!, playerid]
}

const waiting = {
  /** Opens the room and waits until its owner begins. `before` may still change the settings, such as the number of seats. */
  waitForPlayer(before?: () => void): void {
    game.createEvent('waitForPlayer', false).setContent('waitForPlayer').$before = before
  },
  /** Tells the guests which seats are open and who sits there. */
  updateWaiting(): void {
    findOwner()
    game.broadcast('updateWaiting', game.connectPlayers!.map(entryOf))
  },
  /** The owner has chosen other options. How many play, and against whom, stays as it is. */
  changeRoom({ player_number: _seats, versus_mode: _sides, ...options }: Settings, owner: Player): void {
    const needsAll = lib.configOL.mode === 'identity' && options.identity_mode === 'zhong'
    game.broadcastAll(
      (options: Settings) => {
        Object.assign(lib.configOL, options)
        if (ui.connectStartBar) ui.connectStartBar.textContent = get.modetrans(lib.configOL, true)!
      },
      needsAll ? { ...options, number: SEATS } : options,
    )
    if (needsAll) {
      for (const seat of game.connectPlayers!) seat.classList.remove(CLOSED)
      game.updateWaiting()
    }
    game.publishRoom()
    owner.chat('房间设置已更改')
  },
}

const waitForPlayer: Steps = [
  ({ event }) => {
    const { configOL, config } = lib
    for (const button of [ui.auto, ui.pause]) button.hide()
    game.createServer()
    event.$before?.()
    configOL.number ??= Number.parseInt(configOL.player_number)
    game.publishRoom()
    ui.create.connectPlayers(game.ip)
    if (!window.isTavrikServer) {
      const [own] = game.connectPlayers!
      own.initOL(nicknameOf(config.connect_nickname), avatarOf(config.connect_avatar))
      markOwner(own, true)
      own.playerid = game.onlinezhu = HOST
    }
    _status.waitingForPlayer = true
    showOnPanel('status', '等待中')
    game.pause()
  },
  () => {
    lib.configOL.gameStarted = true
    showOnPanel('status', '游戏中')
    game.publishRoom()
    leaveWaitingRoom()
    // A guest whose page is still loading would miss the beginning.
    for (const guest of lib.host!.clients.filter(({ admitted, inited }) => admitted && !inited)) guest.send('denied', 'gaming').close()
    game.broadcast('gameStart')
    game.delay(2)
  },
]
define(ui.create, create)
define(game, waiting)
define(lib.element.content, { waitForPlayer })

define(message.client, {
  updateWaiting(entries: SeatEntry[]) {
    const { connectPlayers: seats } = game
    if (!seats) return
    _status.waitingForPlayer = true
    game.onlinezhu = false
    lib.configOL.number = entries.filter((entry) => entry !== 'disabled').length
    seats.forEach((seat, i) => {
      const entry = entries[i]
      const [nickname, avatar, playerid, owner] = Array.isArray(entry) ? entry : []
      seat.classList.toggle(CLOSED, entry === 'disabled')
      Object.assign(seat, { playerid })
      if (playerid) seat.initOL(nicknameOf(nickname), avatarOf(avatar))
      else seat.uninitOL()
      markOwner(seat, !!owner)
      if (owner && playerid === game.onlineID) game.onlinezhu = true
    })
    if (!game.onlinezhu) return
    ui.roomInfo!.textContent = '房间设置'
    if (ui.connectStartButton) ui.connectStartButton.textContent = '开始游戏'
  },
})

const owns = ({ id }: Connection): boolean => !!_status.waitingForPlayer && id === game.onlinezhu

define(message.server, {
  startGame() {
    if (owns(this) && !game.refuseRoom?.()) game.resume()
  },
  changeRoomConfig(sent) {
    if (owns(this)) game.changeRoom(checkedOptions(lib.configOL.mode, sent), seatOf(this)!)
  },
  /** The number follows from the seats that are open. */
  changeNumConfig(_number, index, closed) {
    if (!owns(this) || !isBetween(index, 0, SEATS - 1)) return
    const seat = game.connectPlayers![index]
    if (!seat.playerid && seat.classList.contains(CLOSED) !== closed && switchSeat(seat)) game.publishRoom()
    game.updateWaiting()
  },
} satisfies Lib['message']['server'])

declare global {
  interface Create extends Of<typeof create> {}
  interface Game extends Of<typeof waiting> {}
}
