/** Offers another game, with the same characters or new ones. It starts on a new page, which reads the settings stored here. */
import { startMode } from '../storage/reload.ts'

const MAX_BOSS_CHALLENGERS = 10

/** Restarts the mode, which reads this setting. */
const restartWith = (setting: string, value: object): void => {
  game.saveConfig(setting, value)
  startMode()
}

const restartBoss = (): void => {
  const { boss } = game as Game & { boss: Player }
  const links: string[] = []
  let seat = boss.nextSeat
  for (let left = MAX_BOSS_CHALLENGERS; left && seat !== boss; left--, seat = seat.nextSeat) if (!seat.side) links.push(seat.name)
  restartWith('continue_name_boss', { boss: game.me === boss, links })
}

/** Keeps the characters of both sides, and the colour of the player's side. */
const restartVersus = (): void => {
  const { friendBackup: friend, enemyBackup: enemy, color } = _status as any
  restartWith(_status.mode === 'three' ? 'continue_name_versus_three' : 'continue_name_versus', { friend, enemy, color })
}

/** Reloads the host's page. The room is kept, and its guests reconnect to it. */
const restartRoom = (): void => {
  game.broadcastAll(() => {
    if (ui.exit) ui.create.exit(true)
  })
  game.saveConfig('tmp_owner_roomId', game.roomId)
  setTimeout(game.reload, 100)
}

const offerSameCharacters = (): void => {
  const { mode } = lib.config
  if (mode === 'boss') ui.create.control('再战', restartBoss).disableBriefly()
  else if (mode === 'versus') {
    if (_status.mode === 'standard' || _status.mode === 'three') ui.create.control('再战', restartVersus).disableBriefly()
  } else if (!_status.connectMode && get.config('continue_game'))
    ui.continue_game ??= ui.create.control('再战', game.reloadCurrent).disableBriefly()
}

export const addRestartButtons = (): void => {
  if (!_status.brawl) offerSameCharacters()
  const ownsRoom = game.onlineroom && typeof game.roomId === 'number'
  ui.restart ??= ui.create.control('restart', ownsRoom ? restartRoom : game.reload).disableBriefly()
}
