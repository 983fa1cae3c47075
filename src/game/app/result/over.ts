/** The end of a game: the dialog that tells who has won and what everybody did, the record that is kept, and the ways on. */
import { define } from '../../base/define.ts'
import { offerAgain } from './restart.ts'
import { addCoins, addPoints } from './rewards.ts'
import { addHands, addStatistics } from './statistics.ts'
import { layout } from '../../engine/queries/layouts.ts'

declare global {
  interface Game {
    /** Supplied by modes: adds lines of its own to the last dialog. */
    addOverDialog?(dialog: Dialog, title: string): void
    /** Supplied by modes that build all that follows the dialog themselves. */
    controlOver?(): void
    /** Whether the side of a guest's seat has won. */
    checkOnlineResult?(player: Player): boolean
    /** Keeps the win or the loss. */
    addRecord?(result?: boolean | null): void
    onlineroom?: unknown
  }
}

const WON = '战斗胜利'
const LOST = '战斗失败'
const LAST_MOMENT = 10_000
/** A self-playing test run goes from mode to mode. */
const TESTED = ['identity', 'guozhan', 'versus', 'boss', 'chess', 'stone']

const titleOf = (result: unknown): string => {
  if (typeof result === 'boolean') return result ? WON : LOST
  return typeof result === 'string' ? result : '战斗结束'
}

/** Where the hand lies on the table, it gives way to the last dialog. */
export const makeRoom = (): void => {
  if (!layout().open || game.chess) return
  ui.arena.classList.add('choose-character')
  for (const node of [ui.me, ui.mebg, ui.autonode]) node.hide()
  if (lib.config.radius_size !== 'off') ui.historybar.style.borderRadius = '0 0 0 4px'
}

const playEnd = (result: unknown): void => {
  if (lib.config.background_audio) game.playAudio('effect', result === true ? 'win' : result === false ? 'lose' : 'tie')
}

/** What belongs to a running game only. */
const removeControls = (): void => {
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

/** The room of a server waits a while for its guests, then it goes on without them. */
const offerRoom = (): void => {
  const label = ui.exit!.firstChild as HTMLElement
  label.innerHTML = '返回房间'
  setTimeout(() => {
    label.innerHTML = '退出房间'
    _status.roomtimeout = true
    const { reconnect_info } = lib.config
    if (!reconnect_info) return
    reconnect_info[2] = null
    game.saveConfigValue('reconnect_info')
  }, LAST_MOMENT)
}

/** A guest sees the host's dialog under their own title, and everybody's cards. */
const endForGuest = (markup: string, result?: boolean): void => {
  const dialog = ui.create.dialog('forcebutton')
  dialog.content.innerHTML = get.sanitizeHtml(markup)
  if (typeof result === 'boolean') (dialog.content.firstChild as HTMLElement).innerHTML = titleOf(result)
  ui.update()
  dialog.add(ui.create.div('.placeholder'))
  addHands(dialog, game.players)
  playEnd(result)
  ui.create.exit()
  if (game.servermode) offerRoom()
  closeControls('tempnowuxie')
  removeControls()
  if (game.getIdentityList) for (const seat of game.players) seat.setIdentity()
}

const buildDialog = (title: string): Dialog => {
  const won = title === WON
  const dialog = ui.create.dialog(title, 'forcebutton')
  game.addOverDialog?.(dialog, title)
  if (typeof _status.coin === 'number' && !_status.connectMode) addCoins(dialog, won)
  if (get.mode() === 'versus' && _status.ladder) addPoints(dialog, won)
  addStatistics(dialog)
  dialog.add(ui.create.div('.placeholder'))
  const end = (markup: string, result?: boolean): void => game.over(markup, result)
  for (const seat of [...game.players, ...game.dead])
    if (seat.isOnline2()) seat.send(end, dialog.content.innerHTML, game.checkOnlineResult!(seat))
  for (const spectator of lib.host?.observing ?? []) spectator.send(end, dialog.content.innerHTML.replace(title, titleOf(null)))
  dialog.add(ui.create.div('.placeholder'))
  const isSeen = (seat: Player): boolean => !_status.connectMode && !layout().open && seat.isUnderControl(true)
  addHands(
    dialog,
    game.players.filter((seat) => !isSeen(seat)),
  )
  return dialog
}

const goOnTesting = (): void => {
  const { test_game, mode } = lib.config
  if (!test_game || _status.connectMode) return
  const place = TESTED.indexOf(mode)
  if (test_game !== 'single' && place >= 0) game.saveConfig('mode', TESTED[(place + 1) % TESTED.length])
  setTimeout(game.reload, 500)
}

/** A page that only hosts a room begins the next game of the same room. */
const reopenRoom = (): void => {
  const { configOL } = lib
  configOL.gameStarted = configOL.observeReady = false
  game.saveConfig('pagecfg' + window.isTavrikServer, [configOL, game.roomId, _status.onlinenickname, _status.onlineavatar])
  game.reload()
}

const results = {
  /** True when the person at this page has won, false when they lost; a text is shown as it is. A guest gets the host's dialog and its own result. */
  over(result?: boolean | string | null, guestResult?: boolean): void {
    if (_status.over) return
    _status.over = true
    ui.control.show()
    ui.clear()
    game.stopCountChoose()
    if (ui.time3) clearInterval(ui.time3.interval)
    makeRoom()
    if (game.online) return endForGuest(result as string, guestResult)

    playEnd(result)
    const title = titleOf(result)
    const dialog = buildDialog(title)
    // Faces that nobody has seen belong to the replay too: to ask for them draws them.
    for (const button of dialog.buttons) void button.node
    game.addVideo('over', null, dialog.content.innerHTML)
    try {
      game.saveReplay(title === WON)
    } catch (error) {
      // The way on is more important.
      console.error(error)
    }
    removeControls()
    goOnTesting()
    if (game.controlOver) return game.controlOver()
    offerAgain()
    closeControls('tempnowuxie', 'revive', 'swap')
    const record = typeof result === 'boolean' ? result : null
    for (const run of lib.onover) game.attempt(() => run(record))
    game.addRecord?.(record)
    if (window.isTavrikServer) reopenRoom()
  },
}
define(game, results)

declare global {
  interface Game extends Of<typeof results> {}
}
