/** The waiting room of an online game: eight seats, some of them closed, and the controls of the room's owner. */
import { define } from '../base/define.ts'
import { DEFAULT_AVATAR, type Settings, getOwn, isBetween, readNickname } from '../base/protocol.ts'
import { switchSeat } from '../view/input/rooms.ts'
import { findGuestSeat, showOnPanel } from './connections.ts'
import { message } from './messages.ts'
import { validateOptions } from './settings.ts'
import { clearReconnectInfo } from './socket.ts'

declare global {
  interface Game {
    connectPlayers?: Player[]
    /** On a guest: whether this player owns the room. On a host: the `playerid` of the owner's seat. */
    onlinezhu?: any
    /** Supplied by modes: returns why the game cannot start with the room's settings, or undefined. */
    refuseRoom?(): string | undefined
  }
  interface Ui {
    connectStartButton?: HTMLDivElement
    connectStartBar?: HTMLDivElement
    /** The system button that leaves the room, or the lobby. */
    exitroom?: HTMLDivElement
  }
  interface Status {
    /** The profile of the guest who owns the room. Undefined if the host is the owner. */
    onlinenickname?: string
    onlineavatar?: string
  }
}

/** A seat of the waiting room as it is sent to guests: closed, empty, or taken by a player. */
type SeatEntry = 'disabled' | null | [nickname: string, avatar: string, playerid: string, owner?: 'zhu']

const SEAT_COUNT = 8
const CLOSED_CLASS = 'unselectable2'
/** The `playerid` of the host's own seat. */
const HOST_PLAYER_ID = '1'

export const getValidAvatar = (id: unknown): string => (getOwn(lib.character, id) ? (id as string) : DEFAULT_AVATAR)
export const isFreeSeat = (seat: Player): boolean => !seat.playerid && !seat.classList.contains(CLOSED_CLASS)

const markOwner = (seat: Player, isOwner: boolean): void => {
  seat.node.identity.firstChild!.textContent = isOwner ? (lib.translate.zhu ?? '主') : ''
  seat.node.identity.dataset.color = isOwner ? 'zhu' : ''
}

const removeControls = (...names: ('connectStartButton' | 'connectStartBar' | 'roomInfo' | 'exitroom')[]): void => {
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
  removeControls('connectStartButton', 'connectStartBar', 'roomInfo', 'exitroom')
  for (const button of [ui.auto, ui.pause]) button.show()
}

const pressStartButton = (): void => {
  if (!ui.connectStartButton) return
  const refusal = (!game.online || game.onlinezhu) && game.refuseRoom?.()
  if (refusal) return game.showAlert(refusal)
  removeControls('connectStartButton', 'connectStartBar')
  if (!game.online) game.resume()
  else if (game.onlinezhu) game.send('startGame')
  else {
    clearReconnectInfo()
    game.reload()
  }
}

const createMethods = {
  /** Shows the seats and the start button. `caption` is the room's address or mode. */
  connectPlayers(caption = ''): void {
    game.connectPlayers = Array.from({ length: SEAT_COUNT }, (_, position) => {
      const seat = ui.create.player(ui.window)
      seat.dataset.position = String(position)
      seat.classList.add('connect')
      seat.classList.toggle(CLOSED_CLASS, position >= lib.configOL.number)
      return seat
    })
    ui.connectStartBar = ui.create.div('.connectbar', ui.window)
    ui.connectStartBar.textContent = caption
    const label = game.online ? '退出联机' : '开始游戏'
    ui.connectStartButton = ui.create.div('.menubutton.large.highlight.connectbutton.pointerdiv', label, ui.window, pressStartButton)
  },
}

/** If the room has no owner, makes the first guest its owner. */
const assignOwner = (): void => {
  const firstGuest = game.connectPlayers!.find(({ playerid }) => playerid)
  if (game.onlinezhu || !firstGuest) return
  game.onlinezhu = firstGuest.playerid
  Object.assign(_status, { onlinenickname: firstGuest.nickname, onlineavatar: firstGuest.avatar })
  game.send('server', 'changeAvatar', firstGuest.nickname, firstGuest.avatar)
  game.publishRoom()
}

const describeSeat = ({ playerid, nickname, avatar, classList }: Player): SeatEntry => {
  if (!playerid) return classList.contains(CLOSED_CLASS) ? 'disabled' : null
  return playerid === game.onlinezhu ? [nickname!, avatar!, playerid, 'zhu'] : [nickname!, avatar!, playerid]
}

const waitingRoomFunctions = {
  /** Opens the room and waits until its owner starts the game. `before` may first change settings, such as the number of seats. */
  waitForPlayer(before?: () => void): void {
    game.createEvent('waitForPlayer', false).setContent('waitForPlayer').$before = before
  },
  /** Sends the state of the seats to the guests. */
  updateWaiting(): void {
    assignOwner()
    game.broadcast('updateWaiting', game.connectPlayers!.map(describeSeat))
  },
  /** Applies the owner's new options. The number of players and the teams cannot be changed. */
  changeRoom({ player_number: _seats, versus_mode: _sides, ...options }: Settings, owner: Player): void {
    const needsAll = lib.configOL.mode === 'identity' && options.identity_mode === 'zhong'
    game.broadcastAll(
      (options: Settings) => {
        Object.assign(lib.configOL, options)
        if (ui.connectStartBar) ui.connectStartBar.textContent = get.modetrans(lib.configOL, true)!
      },
      needsAll ? { ...options, number: SEAT_COUNT } : options,
    )
    if (needsAll) {
      for (const seat of game.connectPlayers!) seat.classList.remove(CLOSED_CLASS)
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
      own.initOL(readNickname(config.connect_nickname), getValidAvatar(config.connect_avatar))
      markOwner(own, true)
      own.playerid = game.onlinezhu = HOST_PLAYER_ID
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
    // Do not add a delay here: guests who disconnect before the mode assigns the seats would get no seat.
    game.broadcast('gameStart')
  },
]
define(ui.create, createMethods)
define(game, waitingRoomFunctions)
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
      seat.classList.toggle(CLOSED_CLASS, entry === 'disabled')
      Object.assign(seat, { playerid })
      if (playerid) seat.initOL(readNickname(nickname), getValidAvatar(avatar))
      else seat.uninitOL()
      markOwner(seat, !!owner)
      if (owner && playerid === game.onlineID) game.onlinezhu = true
    })
    if (!game.onlinezhu) return
    ui.roomInfo!.textContent = '房间设置'
    if (ui.connectStartButton) ui.connectStartButton.textContent = '开始游戏'
  },
})

const isOwner = ({ id }: Connection): boolean => !!_status.waitingForPlayer && id === game.onlinezhu

define(message.server, {
  startGame() {
    if (isOwner(this) && !game.refuseRoom?.()) game.resume()
  },
  changeRoomConfig(sent) {
    if (isOwner(this)) game.changeRoom(validateOptions(lib.configOL.mode, sent), findGuestSeat(this)!)
  },
  /** Lets the room's owner open or close a seat. `_number` is ignored, because the open seats determine the number of players. */
  changeNumConfig(_number, index, closed) {
    if (!isOwner(this) || !isBetween(index, 0, SEAT_COUNT - 1)) return
    const seat = game.connectPlayers![index]
    if (!seat.playerid && seat.classList.contains(CLOSED_CLASS) !== closed && switchSeat(seat)) game.publishRoom()
    game.updateWaiting()
  },
} satisfies Lib['message']['server'])

declare global {
  interface Create extends Of<typeof createMethods> {}
  interface Game extends Of<typeof waitingRoomFunctions> {}
}
