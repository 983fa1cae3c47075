/** The end of a game: shows the results, saves the record and the replay, and offers another game. */
import { define } from '../../base/define.ts'
import { addRestartButtons } from './restart.ts'
import { addCoinReward, addLadderPoints } from './rewards.ts'
import { addPlayerHands, addStatistics } from './statistics.ts'
import { getCurrentLayout } from '../../engine/queries/layouts.ts'

declare global {
  interface Game {
    /** Adds content to the dialog with the results. Defined by modes. */
    addOverDialog?(dialog: Dialog, title: string): void
    /** Replaces the last steps of `over`, such as adding the restart buttons. Defined by modes. */
    controlOver?(): void
    /** Returns whether the side of this seat has won. */
    checkOnlineResult?(player: Player): boolean
    /** Adds a win or a loss to the player's record. */
    addRecord?(result?: boolean | null): void
    onlineroom?: unknown
  }
}

const VICTORY_TITLE = '战斗胜利'
const DEFEAT_TITLE = '战斗失败'
const RETURN_TO_ROOM_TIMEOUT_MS = 10_000
/** The modes that a test run plays in turn. */
const TEST_MODES = ['identity', 'guozhan', 'versus', 'boss', 'chess', 'stone']

const getResultTitle = (result: unknown): string => {
  if (typeof result === 'boolean') return result ? VICTORY_TITLE : DEFEAT_TITLE
  return typeof result === 'string' ? result : '战斗结束'
}

/** Hides the hand if it would cover the dialog with the results. */
export const hideCoveredHand = (): void => {
  if (!getCurrentLayout().open || game.chess) return
  ui.arena.classList.add('choose-character')
  for (const node of [ui.me, ui.mebg, ui.autonode]) node.hide()
  if (lib.config.radius_size !== 'off') ui.historybar.style.borderRadius = '0 0 0 4px'
}

const playResultSound = (result: unknown): void => {
  if (lib.config.background_audio) game.playAudio('effect', result === true ? 'win' : result === false ? 'lose' : 'tie')
}

/** Removes the controls that only a running game needs. */
const removeGameControls = (): void => {
  for (const button of [ui.auto, ui.wuxie]) button.hide()
  ui.arena.classList.remove('auto')
  ui.giveup?.remove()
  delete ui.giveup
}

const closeControls = (...names: ('tempnowuxie' | 'revive' | 'swap')[]): void => {
  for (const name of names) {
    ui[name]?.close()
    delete ui[name]
  }
}

/** Lets a guest return to the room. After the timeout, the room continues without them. */
const offerReturnToRoom = (): void => {
  const label = ui.exit!.firstChild as HTMLElement
  label.innerHTML = '返回房间'
  setTimeout(() => {
    label.innerHTML = '退出房间'
    _status.roomtimeout = true
    const { reconnect_info } = lib.config
    if (!reconnect_info) return
    reconnect_info[2] = null
    game.saveConfigValue('reconnect_info')
  }, RETURN_TO_ROOM_TIMEOUT_MS)
}

/** Shows a guest the host's dialog, with the guest's own result and the hands of all players. */
const showGuestResult = (markup: string, result?: boolean): void => {
  const dialog = ui.create.dialog('forcebutton')
  dialog.content.innerHTML = get.sanitizeHtml(markup)
  if (typeof result === 'boolean') (dialog.content.firstChild as HTMLElement).innerHTML = getResultTitle(result)
  ui.update()
  dialog.add(ui.create.div('.placeholder'))
  addPlayerHands(dialog, game.players)
  playResultSound(result)
  ui.create.exit()
  if (game.servermode) offerReturnToRoom()
  closeControls('tempnowuxie')
  removeGameControls()
  if (game.getIdentityList) for (const seat of game.players) seat.setIdentity()
}

const buildResultDialog = (title: string): Dialog => {
  const won = title === VICTORY_TITLE
  const dialog = ui.create.dialog(title, 'forcebutton')
  if (_status.outOfCards) dialog.addText('牌堆和弃牌堆中都没有牌了。可以开启更多卡牌包，或减少禁卡。')
  game.addOverDialog?.(dialog, title)
  if (typeof _status.coin === 'number' && !_status.connectMode) addCoinReward(dialog, won)
  if (get.mode() === 'versus' && _status.ladder) addLadderPoints(dialog, won)
  addStatistics(dialog)
  dialog.add(ui.create.div('.placeholder'))
  const endGuestGame = (markup: string, result?: boolean): void => game.over(markup, result)
  for (const seat of [...game.players, ...game.dead])
    if (seat.isOnline2()) seat.send(endGuestGame, dialog.content.innerHTML, game.checkOnlineResult!(seat))
  for (const spectator of lib.host?.observing ?? [])
    spectator.send(endGuestGame, dialog.content.innerHTML.replace(title, getResultTitle(null)))
  dialog.add(ui.create.div('.placeholder'))
  const isHandVisible = (seat: Player): boolean => !_status.connectMode && !getCurrentLayout().open && seat.isUnderControl(true)
  addPlayerHands(
    dialog,
    game.players.filter((seat) => !isHandVisible(seat)),
  )
  return dialog
}

const continueTestRun = (): void => {
  const { test_game, mode } = lib.config
  if (!test_game || _status.connectMode) return
  const place = TEST_MODES.indexOf(mode)
  if (test_game !== 'single' && place >= 0) game.saveConfig('mode', TEST_MODES[(place + 1) % TEST_MODES.length])
  setTimeout(game.reload, 500)
}

/** Reloads a dedicated host's page, which then opens the same room again. */
const reopenRoom = (): void => {
  const { configOL } = lib
  configOL.gameStarted = configOL.observeReady = false
  game.saveConfig('pagecfg' + window.isTavrikServer, [configOL, game.roomId, _status.onlinenickname, _status.onlineavatar])
  game.reload()
}

const gameOverMethods = {
  /**
   * Ends the game. `result` is whether the local player has won, or a title for the dialog.
   * On a guest's page, `result` is the HTML of the host's dialog, and `guestResult` is whether the guest has won.
   */
  over(result?: boolean | string | null, guestResult?: boolean): void {
    if (_status.over) return
    _status.over = true
    ui.control.show()
    ui.clear()
    game.stopCountChoose()
    if (ui.time3) clearInterval(ui.time3.interval)
    hideCoveredHand()
    if (game.online) return showGuestResult(result as string, guestResult)

    playResultSound(result)
    const title = getResultTitle(result)
    const dialog = buildResultDialog(title)
    // A dedicated host saves no replay and no record, because its owner has not played.
    if (window.isTavrikServer) return reopenRoom()
    // The replay needs the faces of all cards. A face is built when `node` is first read.
    for (const button of dialog.buttons) void button.node
    game.addVideo('over', null, dialog.content.innerHTML)
    try {
      game.saveReplay(title === VICTORY_TITLE)
    } catch (error) {
      // If the replay cannot be saved, the player must still be able to start another game.
      console.error(error)
    }
    removeGameControls()
    continueTestRun()
    if (game.controlOver) return game.controlOver()
    addRestartButtons()
    closeControls('tempnowuxie', 'revive', 'swap')
    const record = typeof result === 'boolean' ? result : null
    for (const run of lib.onover) game.attempt(() => run(record))
    game.addRecord?.(record)
  },
}
define(game, gameOverMethods)

declare global {
  interface Game extends Of<typeof gameOverMethods> {}
}
