/** Applies the mode and options that were chosen in the menu of an online room. */
import { define } from '../../base/define.ts'
import { getRoomPacks } from '../../engine/table/switch.ts'
import type { Menu } from './frame.ts'
import { listOptions } from './rows.ts'
import { trySetItem } from '../storage/localstorage.ts'

declare global {
  interface Status {
    /** True while this page hosts a room whose game has not started. */
    waitingForPlayer?: boolean
  }
  interface Game {
    hostRoom: typeof hostRoom
  }
}

const ROOM_OPTION_PREFIX = 'connect_'

/** Options that all online rooms have, whatever their mode. */
const COMMON_ROOM_OPTIONS: Options = {
  connect_choose_timeout: {
    name: '出牌时限',
    init: '30',
    item: { 10: '10秒', 15: '15秒', 30: '30秒', 60: '60秒', 90: '90秒' },
    connect: true,
    frequent: true,
  },
  connect_observe: { name: '允许旁观', init: true, connect: true },
  connect_observe_handcard: { name: '允许观看手牌', init: false, connect: true },
}

/** Adds the common room options to the options of a mode. */
export const completeRoomOptions = (mode: string): void => {
  const settings = (lib.config.mode_config[mode] ??= {})
  for (const [key, option] of listOptions(COMMON_ROOM_OPTIONS)) {
    lib.mode[mode].connect![key] ??= option
    settings[key] ??= option.init
  }
}

/** Hides options that must not change while a room is open. */
export const hideFixedOptions = (rows: Record<string, OptionRow>): void => {
  if (_status.waitingForPlayer) for (const key of ['player_number', 'versus_mode']) rows[ROOM_OPTION_PREFIX + key]?.hide()
}

const getRoomSettings = (mode: string): Record<string, any> => {
  const options = listOptions(lib.mode[mode].connect as Options)
  return Object.fromEntries(options.map(([key]) => [key.slice(ROOM_OPTION_PREFIX.length), get.config(key as ModeOption, mode)]))
}

const updateRoom = (): void => {
  const settings = getRoomSettings(lib.configOL.mode)
  if (!game.online) game.changeRoom(settings, game.connectPlayers![0])
  else if (game.onlinezhu) game.send('changeRoomConfig', settings)
}

const enterRoom = (mode: string): void => {
  const { config, configOL } = lib
  const { connect_nickname, connect_avatar } = config
  const message: unknown[] = ['server', 'enter', _status.roomindex, connect_nickname, connect_avatar]
  configOL.mode = mode
  if (_status.enteringroomserver) {
    game.saveConfig('connect_mode', mode)
    message.push({ ...getRoomSettings(mode), ...getRoomPacks(mode) }, mode)
  }
  game.send(...message)
}

/** Hosts a room on this page. After a reload, the room is opened again. */
const hostRoom = (mode: string): void => {
  trySetItem(lib.configprefix + 'directstart')
  game.saveConfig('directstartmode', mode)
  // Only the first room after 重新开始 gets as many seats as the last one.
  game.saveConfig('tmp_owner_number')
  game.saveConfig('mode', 'connect')
  ui.exitroom = ui.create.system(
    '退出房间',
    () => {
      game.saveConfig('directstartmode')
      game.reload()
    },
    true,
  )
  game.switchMode(mode)
}
define(game, { hostRoom })

/** Applies the mode and options in the menu: changes the open room, enters an empty one, or hosts a new one. */
export const setUpRoom = (mode: string, menu: Menu): void => {
  if (_status.waitingForPlayer) updateRoom()
  else if (_status.enteringroom) enterRoom(mode)
  else hostRoom(mode)
  menu.close()
}
