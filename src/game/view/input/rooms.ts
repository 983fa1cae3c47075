/** Presses on the seats of a waiting room, and on the rooms of the lobby. */
import { showConfirm } from '../screen/modals.ts'

declare global {
  /** A room of the lobby, shown as a seat. */
  interface RoomTile extends Player {
    roomindex: number
    roomempty?: boolean
    roomfull?: boolean
    /** The game runs and cannot be watched now. */
    roomgaming?: boolean
    /** The room's protocol version. */
    version: number
    /** The room is on a dedicated host. */
    serving?: boolean
    config?: { observe?: boolean; gameStarted?: boolean }
  }
  interface Status {
    /** The page is entering a room. */
    enteringroom?: boolean
    /** The room that the page enters is on a dedicated host. */
    enteringroomserver?: boolean
    /** The index of the empty room that the page enters. */
    roomindex?: number
  }
  interface Game {
    /** The id that this page had when it was last online. */
    onlineID?: string
  }
  interface Click {
    /** Opens the online room menu. */
    connectMenu?(): void
  }
}

const MIN_PLAYERS = 2

/** Opens or closes a seat. Returns false if the mode does not allow a different number of players. */
export const switchSeat = ({ classList }: Player): boolean => {
  const { configOL } = lib
  const { mode, identity_mode } = configOL
  if (mode === 'versus' || (mode === 'identity' && identity_mode === 'zhong')) return false
  const opens = classList.contains('unselectable2')
  if (!opens && configOL.number <= MIN_PLAYERS) return false
  configOL.number += opens ? 1 : -1
  classList.toggle('unselectable2', !opens)
  return true
}

/** Removes a guest and bans them from this room. */
const banGuest = (guest: Connection): void => {
  const token = get.id()
  lib.host!.banned.push(token)
  guest.send((token: string) => {
    for (const key of ['reconnect_info', 'tmp_user_roomId']) game.saveConfig(key)
    game.saveConfig('banned_info', token)
    alert('你已被移出房间')
  }, token)
  guest.close()
}

const pressAsHost = async (seat: Player): Promise<void> => {
  if (seat.playerid) {
    const { ws: guest } = seat
    if (guest && (await showConfirm(`是否踢出${seat.nickname}？`))) banGuest(guest)
  } else if (switchSeat(seat)) {
    const { number, mode } = lib.configOL
    // Rooms that this player opens later begin with as many seats.
    game.saveConfig('connect_player_number', String(number), mode)
    game.publishRoom()
    game.updateWaiting()
  }
}

const pressAsOwner = (seat: Player): void => {
  const { connectPlayers } = game
  if (seat.playerid || !connectPlayers || !switchSeat(seat)) return
  game.send('changeNumConfig', lib.configOL.number, connectPlayers.indexOf(seat), seat.classList.contains('unselectable2'))
}

/** Returns why a room cannot be entered, or undefined. */
const getRefusal = ({ roomfull, roomgaming, roomempty, config, version }: RoomTile): string | undefined => {
  // A guest with an `onlineID` may be reconnecting to a seat that still counts as taken.
  if (roomfull && !game.onlineID) return '房间已满'
  if (roomgaming && !game.onlineID) return config?.observe ? '房间暂时不可旁观' : '房间不允许旁观'
  if (roomempty || version === lib.versionOL) return undefined
  return version > lib.versionOL ? '加入失败：你的游戏版本过低' : '加入失败：房主的游戏版本过低'
}

const enterRoom = (tile: RoomTile): void => {
  const reason = getRefusal(tile)
  if (reason) return game.showAlert(reason)
  if (_status.enteringroom) return
  _status.enteringroom = true
  _status.enteringroomserver = tile.serving
  if (tile.roomempty) {
    _status.roomindex = tile.roomindex
    ui.click.connectMenu?.()
  } else game.send('server', 'enter', tile.roomindex, lib.config.connect_nickname, lib.config.connect_avatar)
}

export const pressRoom = (seat: Player): void => {
  // Check `waitingForPlayer`, because the seats can still be pressed while they fade out at the start of the game.
  if (!game.online && _status.waitingForPlayer) void pressAsHost(seat)
  else if (game.onlinezhu === true) pressAsOwner(seat)
  else if (Object.hasOwn(seat, 'roomindex')) enterRoom(seat as RoomTile)
}
