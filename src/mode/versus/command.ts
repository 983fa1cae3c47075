/** The person plays several seats of their side, and the sides say in turn who acts next. */
import { livingOf, showRank } from './sides.ts'

declare global {
  interface Ui {
    versushs?: HTMLElement
  }
  interface Status {
    /** The characters of both sides as they were chosen: 再战 plays them again. */
    friendBackup?: string[]
    enemyBackup?: string[]
  }
}

export interface LineUp {
  friend: string[]
  enemy: string[]
  color: boolean
}

/** The line-up that 再战 has left, if it still fills these sides. */
export const takeLastLineUp = (setting: `continue_name_${string}`, size: number): LineUp | undefined => {
  const last: LineUp | undefined = lib.config[setting]
  if (!last) return undefined
  game.saveConfig(setting)
  const fills = (side: string[]): boolean => side?.length >= size && side.every((id) => get.character(id))
  if (!fills(last.friend) || !fills(last.enemy)) return undefined
  lib.init.onfree()
  return last
}

/** For sub-modes that choose before there is a table. With `single` no seat sits at the bottom. */
export const layTable = ({ friend, enemy, color }: LineUp, size: number, single: boolean): void => {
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

/** From now on the person answers for every seat of their side. */
export const commandSide = (): void => {
  game.addGlobalSkill('autoswap')
  if (lib.config.show_handcardbutton && game.players.length > 2) ui.versushs = ui.create.teamHands()
}

/** A dead seat gives no orders. */
export const passCommand = (): void => {
  const heir = game.friendZhu?.isAlive() ? game.friendZhu : livingOf(game.me.side)[0]
  if (game.me.isDead() && heir) game.modeSwapPlayer!(heir)
}

export const hasActed = (seat: Player): boolean => seat.classList.contains('acted')

/** The seats of a side that may still act in this round. Were all seats out of the game, no round would bring them back. */
export const readyOf = (seats: Player[]): Player[] =>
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
