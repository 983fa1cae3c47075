/** The buttons that start another game, with the same characters or new ones. */
import { isHosting } from '../../base/hosting.ts'
import { getStartingCharacters } from '../../engine/seats/character.ts'
import { startMode } from '../storage/reload.ts'

const MAX_SEATS_AFTER_BOSS = 10

/** Stores a setting that tells the mode how to continue, and restarts the mode. */
const restartWith = (setting: string, value: object): void => {
  game.saveConfig(setting, value)
  startMode()
}

const restartBoss = (): void => {
  const { boss } = game as Game & { boss: Player }
  const links: string[] = []
  let seat = boss.nextSeat
  for (let left = MAX_SEATS_AFTER_BOSS; left && seat !== boss; left--, seat = seat.nextSeat)
    if (!seat.side) links.push(getStartingCharacters(seat)[0])
  restartWith('continue_name_boss', { boss: game.me === boss, links })
}

/** Starts another versus game with the same characters on both sides, and the same colour for the player's side. */
const restartVersus = (): void => {
  const { friendBackup: friend, enemyBackup: enemy, color } = _status as any
  restartWith(_status.mode === 'three' ? 'continue_name_versus_three' : 'continue_name_versus', { friend, enemy, color })
}

/** Starts another online game by reloading the host's page. The room is kept, and its guests reconnect. */
const restartRoom = (): void => {
  // The option 游戏人数 cannot store every number: a room of kingdom war can have two seats, but the option begins at three.
  game.saveConfig('tmp_owner_number', lib.configOL.number)
  // Without a relay, the next page opens a room by itself, and the guests reconnect to it.
  if (!game.onlineroom) return game.reload()
  game.broadcastAll(() => {
    if (ui.exit) ui.create.exit(true)
  })
  game.saveConfig('tmp_owner_roomId', game.roomId)
  setTimeout(game.reload, 100)
}

const addRematchButton = (): void => {
  const { mode } = lib.config
  if (mode === 'boss') ui.create.control('再战', restartBoss).disableBriefly()
  else if (mode === 'versus') {
    if (_status.mode === 'standard' || _status.mode === 'three') ui.create.control('再战', restartVersus).disableBriefly()
  } else if (!_status.connectMode && get.config('continue_game'))
    ui.continue_game ??= ui.create.control('再战', game.reloadCurrent).disableBriefly()
}

export const addRestartButtons = (): void => {
  if (!_status.brawl) addRematchButton()
  ui.restart ??= ui.create.control('restart', isHosting() ? restartRoom : game.reload).disableBriefly()
}
