/** The battles of the story, on the board of the chess mode. So far there is only one battle, and no scene starts it. */
import board from '../chess/board/index.ts'
import { countDeath, showTally } from '../chess/board/tally.ts'
import { removeDeadUnit } from '../chess/board/units.ts'
import { prepareBoard } from '../chess/board/view.ts'

declare global {
  interface Game {
    loadChess(): void
    combat(battle: { size: XY }): void
  }
}

const FRIENDS = ['caocao', 'liubei', 'sunquan']
const ENEMIES = ['zhangjiao', 'yuanshao', 'dongzhuo']

const battles = {
  loadChess(): void {
    game.createEvent('loadChess', false).setContent([prepareBoard])
  },
  addChessPlayer(character: string, enemy?: boolean | 'treasure', cards?: number, position?: number | string | null): Player {
    const unit = board.game.addChessPlayer(character, enemy, cards, position)
    _status[enemy ? 'enemies' : 'friends'].push(unit)
    return unit
  },
  /** Starts a battle. `size` is the number of columns and rows of the board. */
  combat({ size }: { size: XY }): void {
    game.createEvent('combat', false).setContent([
      () => {
        Object.assign(_status, { friends: [], enemies: [] })
        ui.create.teamHands()
        showTally()
        ;[ui.chesswidth, ui.chessheight] = size
        game.initChess()
        for (const id of [...FRIENDS, ...ENEMIES]) game.addChessPlayer(id, ENEMIES.includes(id), 0)
        game.setChessInfo(game.players[0])
        game.modeSwapPlayer!(_status.friends[1])
        game.delay(0.5)
      },
      ({ event }) => {
        const [first] = game.players
        event.trigger('gameStart')
        game.gameDraw(first)
        game.phaseLoop(first)
      },
    ])
  },
}

function dieAfter(this: Player): void {
  const { friends, enemies } = _status
  friends.remove(this)
  enemies.remove(this)
  countDeath(this)
  removeDeadUnit(this)
  if (!friends.length || !enemies.length) game.over(friends.length > 0)
}

export default {
  ...board,
  element: { ...board.element, player: { ...board.element.player, dieAfter } },
  game: { ...board.game, ...battles },
  // Damage knocks units back. In the story, this happens after the damage event, not during it.
  skill: { ...board.skill, _attackmove: { ...board.skill._attackmove, trigger: { player: 'damageEnd' } } },
  translate: { ...board.translate, friend2: '友' },
} satisfies Partial<ModeModule>
