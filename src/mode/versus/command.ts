/** Functions for sub-modes in which the local player controls a whole side. */
import { listLiving, showRank } from './sides.ts'

declare global {
  interface Ui {
    versushs?: HTMLElement
  }
  interface Status {
    /** The characters of both sides, for a rematch. */
    friendBackup?: string[]
    enemyBackup?: string[]
  }
}

export interface LineUp {
  friend: string[]
  enemy: string[]
  color: boolean
}

/** Returns the line-up that was saved for a rematch, if both sides are still complete. */
export const takeLastLineUp = (setting: `continue_name_${string}`, size: number): LineUp | undefined => {
  const last: LineUp | undefined = lib.config[setting]
  if (!last) return undefined
  game.saveConfig(setting)
  const isComplete = (side: string[]): boolean => side?.length >= size && side.every((id) => get.character(id))
  if (!isComplete(last.friend) || !isComplete(last.enemy)) return undefined
  lib.init.onfree()
  return last
}

/** Sets up the table for two sides that are already chosen. With `single`, the local player's seats share one hand area. */
export const setUpTable = ({ friend, enemy, color }: LineUp, size: number, single: boolean): void => {
  Object.assign(_status, { color, friendBackup: friend.slice(), enemyBackup: enemy.slice(), coinCoeff: get.coinCoeff(friend) })
  game.showHistory(false)
  ui.create.players(2 * size)
  for (const seat of game.players) seat.getId().node.action.textContent = '行动'
  ui.create.me()
  if (!single) return
  game.showSingleHand()
  game.moveSeatsUp()
}

export const formSides = (friend: Player[], enemy: Player[], [friendZhu, enemyZhu]: Player[]): void => {
  Object.assign(game, { friend, enemy, friendZhu, enemyZhu })
  for (const seat of game.players) {
    seat.side = friend.includes(seat) === _status.color
    seat.identity = seat === friendZhu || seat === enemyZhu ? 'zhu' : 'zhong'
    showRank(seat)
  }
}

/** Lets the local player control all seats of their side. */
export const commandSide = (): void => {
  game.addGlobalSkill('autoswap')
  if (lib.config.show_handcardbutton && game.players.length > 2) ui.versushs = ui.create.teamHands(game.versusHoverHandcards)
}

/** If the local player's seat is dead, switches to a living one. */
export const leaveDeadSeat = (): void => {
  const successor = game.friendZhu?.isAlive() ? game.friendZhu : listLiving(game.me.side)[0]
  if (game.me.isDead() && successor) game.modeSwapPlayer!(successor)
}

export const hasActed = (seat: Player): boolean => seat.classList.contains('acted')

/**
 * Returns the seats that can still act in this round. If all seats are temporarily out of the game, includes them: turns must go on, because
 * seats return after some rounds.
 */
export const listReady = (seats: Player[]): Player[] =>
  seats.filter((seat) => !hasActed(seat) && (!seat.isOut() || game.players.every((other) => other.isOut())))

export const takeTurn = (seat: Player): void => {
  for (const run of lib.onphase) run()
  seat.phase()
}

export const endRound = (): void => {
  for (const seat of [...game.players, ...game.dead]) seat.classList.remove('acted')
  delete _status.roundStart
}

export const askWhoActs = (chooser: Player, prompt: string, ready: Player[]): Choice<Worth<Player>> =>
  chooser
    .chooseTarget(prompt, true, (_card, _player, target) => _status.event.$ready.includes(target))
    .set('$ready', ready)
    .set('includeOut', true)

export default {
  game: {
    modeSwapPlayer(seat) {
      if (game.singleHandcard) game.commandSeat(seat)
      else game.swapPlayer(seat)
    },
  },
} satisfies Partial<ModeModule>
