/** Removes units that die or reach an exit. An enemy at an exit ends the game. */
import { switchToLastUnit, removePiece, removeDeadUnit } from '../chess/board/units.ts'

/** Gives the local player an empty seat, because they have no units left. */
const takeEmptySeat = (): void => {
  const emptySeat: Player = Object.assign(ui.create.player(), { side: false })
  game.addVideo('removeTafangPlayer')
  game.swapControl(emptySeat)
  ui.fakeme!.hide()
}

const removeFromSide = (unit: Player): void => {
  _status.friends.remove(unit)
  _status.enemies.remove(unit)
}

/** Removes a unit that has reached an exit. Its cards go to the discard pile. */
const leaveThroughExit = (unit: Player): void => {
  if (_status.roundStart === unit) _status.roundStart = unit.next
  unit.removeEquipTrigger()
  for (const card of unit.getCards('hej')) card.discard()
  removeDeadUnit(unit)
  removeFromSide(unit)
  unit.classList.add('dead')
  unit.removed = true
  game.players.remove(unit)
  game.arrangePlayers()
  if (unit !== game.me) return
  if (_status.friends.length) game.modeSwapPlayer!(_status.friends[0])
  else takeEmptySeat()
}

const chessMechRemove: Steps = [
  ({ player: mech }) => {
    game.addVideo('deleteChessPlayer', mech)
    removePiece(mech)
    game.addObstacle(mech.dataset.position!)
    game.log(get.translation(mech) + '使用期限已到')
  },
]

export default {
  element: {
    player: {
      dieAfter() {
        removeFromSide(this)
        removeDeadUnit(this)
        if (this !== game.me) return
        if (_status.friends.length) switchToLastUnit()
        else takeEmptySeat()
      },
    },
    content: { chessMechRemove },
  },
  game: {
    afterMove(unit) {
      if (!_status.tafangend.includes(unit.dataset.position!)) return
      if (_status.enemies.includes(unit)) game.over(false)
      else leaveThroughExit(unit)
    },
    marchGoals: (unit) => (_status.enemies.includes(unit) ? _status.tafangend.map(Number).filter((cell) => !lib.posmap[cell]) : undefined),
    isBarred: (cell) => cell < ui.chesswidth || cell >= ui.chesswidth * (ui.chessheight - 1),
  },
} satisfies Partial<ModeModule>
