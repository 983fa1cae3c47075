/** The lobby: six rooms to open or enter, and the return to the last room after a disconnect. */
import { define } from '../../base/define.ts'
import { type ClientEntry, type Match, ROOM_COUNT, type RoomEntry, type Settings } from '../../base/protocol.ts'
import { showToast } from '../../app/start/toast.ts'
import { showConfirm } from '../../view/screen/modals.ts'
import { sendKey } from '../key.ts'
import { message } from '../messages.ts'
import { reclaimFreedRoom } from '../room.ts'
import { ROOM_CLOSED, clearReconnectRoom, saveRecentAddress } from '../socket.ts'
import { type PanelButton, createPanelButton } from './panel.ts'
import { registerDedicatedHost, openDedicatedRoom } from './dedicated.ts'

declare global {
  interface Game {
    /** The id of this page at the relay. */
    wsid?: string
    /** The room `roomId` belongs to a dedicated host. */
    roomIdServer?: boolean
  }
  interface Ui {
    rooms?: RoomTile[]
    connectEvents?: PanelButton<Match>
    connectClients?: PanelButton<ClientEntry>
    /** The button that turns this page into a dedicated host. */
    connectRoom?: HTMLDivElement
  }
  interface Status {
    /** The timer that shows the form of the entry screen if the page has not connected by then. */
    createNodeTimeout?: ReturnType<typeof setTimeout>
  }
}

const ROOM_PICTURES = ['re_caocao', 're_liubei', 'sunquan', 'sp_zhangjiao', 're_yuanshao', 'dongzhuo']
/** The number and interval of a guest's attempts to return to a room. */
const RETURN_RETRIES = { max: 80, delayMs: 500 }

const enterRoom = (index: number): void => game.send('server', 'enter', index, lib.config.connect_nickname, lib.config.connect_avatar)

const createRoomTile = (roomindex: number): RoomTile => {
  const tile = Object.assign(ui.create.player(ui.window), { roomindex }) as RoomTile
  tile.dataset.position = 'c' + roomindex
  tile.classList.add('connect', 'room', 'entrance')
  tile.node.state = ui.create.div('.state', tile)
  return tile
}

const becomeDedicatedHost = async (): Promise<void> => {
  if (!(await showConfirm('通过此选项可创建一个新房间但不加入游戏。是否继续？'))) return
  localStorage.setItem(lib.configprefix + 'asserver', 'hall')
  game.reload()
}

/** Returns from the lobby to the entry screen, or from a room to the lobby. */
const leaveRoomOrLobby = (): void => {
  for (const key of ['tmp_owner_roomId', 'tmp_user_roomId']) game.saveConfig(key)
  game.saveConfig('reconnect_info', ui.rooms ? undefined : [_status.ip])
  game.reload()
}

const buildLobby = (): void => {
  ui.rooms = Array.from({ length: ROOM_COUNT }, (_, index) => createRoomTile(index))
  const bar = ui.create.div('.lobbybar.entrance', ui.window)
  ui.connectRoom = ui.create.div('.menubutton.large', '创建服务器', bar, becomeDedicatedHost)
  ui.connectRoom.classList.toggle('nodisplay', !get.config('room_button', 'connect'))
  ui.connectEvents = createPanelButton('约战', bar, ui.click.connectEvents)
  ui.connectClients = createPanelButton('在线', bar, ui.click.connectClients)
  ui.exitroom = ui.create.system('退出房间', leaveRoomOrLobby, true)
}

/** The room that this page tries to return to. */
let lastRoom: { index: number; retriesLeft: number } | undefined

const forgetLastRoom = (): void => {
  lastRoom = undefined
  clearReconnectRoom()
  ui.create.connecting(true)
}

const tryToEnterLastRoom = (): void => {
  if (!ui.rooms || !lastRoom) return
  const { roomempty, serving } = ui.rooms[lastRoom.index]
  // `serving` means that a dedicated host is waiting for a new game. The last game has ended, so do not return.
  if (serving || !lastRoom.retriesLeft--) {
    forgetLastRoom()
    game.showAlert(ROOM_CLOSED)
  } else if (roomempty) retryLater()
  else enterRoom(lastRoom.index)
}
const retryLater = (): void => void setTimeout(tryToEnterLastRoom, RETURN_RETRIES.delayMs)

const returnToRoom = (): void => {
  const { tmp_owner_roomId: owned, tmp_owner_number: number, tmp_user_roomId, connect_mode } = lib.config
  const visited = game.roomIdServer ? game.roomId : tmp_user_roomId
  const tiles = ui.rooms!
  for (const key of ['tmp_owner_roomId', 'tmp_owner_number']) game.saveConfig(key)
  if (tiles[owned]?.roomempty) {
    Object.assign(lib.configOL, { mode: connect_mode, number })
    ui.create.connecting()
    enterRoom(owned)
  } else if (tiles[visited]) {
    lastRoom = { index: visited, retriesLeft: RETURN_RETRIES.max }
    ui.create.connecting()
    // The host may have opened another room instead.
    ui.create.div('.menubutton.large', '取消', ui.connecting, forgetLastRoom)
    tryToEnterLastRoom()
  }
}

const lobbyFunctions = {
  /** Removes the entry screen and the lobby from the page. */
  clearConnect(): void {
    clearTimeout(_status.createNodeTimeout)
    game.closePopped()
    for (const node of ui.window.querySelectorAll('.entrance')) node.remove()
    for (const name of ['rooms', 'connectEvents', 'connectClients', 'connectRoom'] as const) delete ui[name]
    ui.window.classList.remove('more_room')
  },
}
define(game, lobbyFunctions)

const { relay } = message
define(relay, {
  roomlist(rooms: RoomEntry[], matches: Match[], clients: ClientEntry[], wsid: string) {
    if (game.onlineroom) return reclaimFreedRoom(rooms)
    if (game.onlinehall) return
    const { config } = lib
    sendKey()
    game.send('server', 'changeAvatar', config.connect_nickname, config.connect_avatar)
    Object.assign(game, { online: true, onlinehall: true, wsid, ip: get.trimip(_status.ip!) })
    saveRecentAddress()
    if (config.reconnect_info?.[0] !== _status.ip) game.saveConfig('reconnect_info', [_status.ip, null])
    game.clearConnect()
    buildLobby()
    relay.updaterooms(rooms, clients)
    relay.updateevents(matches)
    lib.init.onfree()
    if (window.isTavrikServer) registerDedicatedHost()
    else returnToRoom()
  },
  updaterooms(rooms: RoomEntry[], clients: ClientEntry[]) {
    if (!ui.rooms) return
    ui.window.classList.add('more_room')
    ui.rooms.forEach((tile, i) => {
      const { roomempty } = tile
      tile.initRoom(rooms[i], ROOM_PICTURES[i])
      // The host has returned to the empty room with a running game. Tell players who may have been its guests.
      if (roomempty && tile.config?.gameStarted && game.onlineID && !lastRoom)
        showToast(`${tile.node.nameol.textContent}已返回房间，游戏继续`)
    })
    relay.updateclients(clients)
  },
  updateclients: (clients: ClientEntry[]) => ui.connectClients?.setItems(clients),
  updateevents: (matches: Match[]) => ui.connectEvents?.setItems(matches),
  eventsdenied: (reason: string) => game.showAlert('创建约战失败' + ({ total: '，约战总数不能超过20', time: '，时间已过' }[reason] ?? '')),
  enterroomfailed() {
    // Try to enter the room again later, because its owner may still be reconnecting.
    if (lastRoom) return retryLater()
    game.showAlert('请稍后再试')
    _status.enteringroom = false
    ui.create.connecting(true)
  },
  /** The relay sends this to a page that must now host a room. */
  createroom(roomId: number, settings?: Settings, mode?: string) {
    if (game.onlineroom) return relay.regained(true)
    Object.assign(game, { online: false, onlineroom: true, roomId })
    ui.create.connecting(true)
    if (window.isTavrikServer) openDedicatedRoom(mode, settings ?? {})
    else game.switchMode(lib.configOL.mode)
  },
})

declare global {
  interface Game extends Of<typeof lobbyFunctions> {}
}
