/** A round: buying and placing units, a new enemy, and then the turns of the defenders, the enemies and the mechs. */
import { getCell, listFreeCells } from '../chess/board/cells.ts'
import { waitForPress, stopWaiting } from '../chess/board/waiting.ts'
import { openShop } from './shop.ts'

declare global {
  interface Status {
    /** The current round, and how many rounds must be survived. */
    turnCount: number
    turnTotal: number
  }
  interface Ui {
    turnCount: HTMLDivElement
  }
  interface Game {
    phaseLoopTafang(): void
  }
  interface GameEvent {
    /** The units that still have to act in this round. */
    xingdong: Player[]
    /** The mechs that still have to act in this round. */
    mechlist: Player[]
  }
}

const CANDIDATE_COUNT = 6

export const placeMech = (id: string, cell: number): Player => {
  game.removeObstacle(cell)
  return game.addChessPlayer(id, 'treasure', 0, cell)
}

export const placeRecruit = (id: string, cell: number): Player => {
  const unit = game.addChessPlayer(id, false, 4, cell)
  _status.friends.push(unit)
  if (!game.me.name) {
    game.addVideo('tafangMe', unit)
    game.modeSwapPlayer!(unit)
  }
  return unit
}

/** Asks the local player to press a cell. The next step reads the cell from `event.$cell`. */
const askForCell = (event: GameEvent, prompt: string, cells: number[]): void => {
  // Hide the auto-play button again, because placing the first recruit shows it.
  ui.auto.hide()
  const marks = cells.map((cell) => {
    const mark = ui.create.div('.player.minskin.playergrid.pointerdiv', ui.chess, () => {
      if (_status.clicked || !mark.isConnected) return
      _status.clicked = true
      for (const each of marks) each.remove()
      event.$cell = cell
      stopWaiting(event)
      game.resume()
    })
    mark.dataset.position = String(cell)
    return mark
  })
  waitForPress(event, [prompt], false)
}

/** Moves the units in the top row one cell down, and pushes those below them. Returns whether any unit has moved. */
export const moveUnitsDown = (): boolean => {
  let moved = false
  for (let column = 0; column < ui.chesswidth; column++) {
    const run: Player[] = []
    for (let cell = column; game.players.includes(lib.posmap[cell] as Player); cell += ui.chesswidth)
      run.unshift(lib.posmap[cell] as Player)
    for (const unit of run) if (unit.moveDown()) moved = true
  }
  return moved
}

const addEnemy = (): void => {
  const freeEntrances = listFreeCells().filter((cell) => cell < ui.chesswidth)
  if (!freeEntrances.length || _status.enemies.length >= 2 * ui.chesswidth) return
  _status.enemies.push(game.addChessPlayer(_status.characterList.shift()!, true, 4, freeEntrances.randomGet()))
  game.delay()
}

/** Lets a mech act, and shortens its life by one round even if it has no target. */
export const runMech = (mech: Player): void => {
  const { filter, content } = lib.skill[mech.name + '_skill']
  if (filter!(mech as never, mech, 'chessMech')) {
    game.createEvent('chessMech', false).setContent(content!).player = mech
    mech.chessFocus!()
    if (lib.config.animation && !lib.config.low_performance) mech.$epic2()
    game.delay()
  }
  if (--mech.hp > 0) mech.update()
  else game.createEvent('chessMechRemove', false).setContent('chessMechRemove').player = mech
}

const playRound: Steps = [
  ({ event }) => {
    delete _status.roundStart
    ui.turnCount.textContent = '回合' + get.cnNumber(++_status.turnCount, true)
    // Later, a lack of characters ends the game with a victory.
    if (_status.turnCount === 1 && game.lacksCharacters(_status.characterList.length, 2 * CANDIDATE_COUNT)) return
    const candidates = _status.characterList.splice(0, CANDIDATE_COUNT)
    if (_status.characterList.length < CANDIDATE_COUNT) return game.over(true)
    // Only the units that are already on the board act in this round.
    event.xingdong = [..._status.friends, ..._status.enemies]
    ui.auto.hide()
    openShop(event, candidates)
  },
  ({ event }) => {
    _status.imchoosing = false
    const { $choice: choice, bufang } = event
    if (choice) placeMech(bufang.shift()!, getCell(choice.obstacle))
    event.$choice = bufang[0] && game.chooseObstacle(game.obstacles.slice(), [`选择一个位置放置【${get.translation(bufang[0])}】`])
    if (event.$choice) event.redo()
  },
  ({ event }) => {
    const [recruit] = event.zhaomu
    const cells = listFreeCells().filter((cell) => !game.isBarred!(cell))
    if (recruit && cells.length) askForCell(event, `选择一个位置安排【${get.translation(recruit)}】`, cells)
    else event.goto(4)
  },
  ({ event }) => {
    placeRecruit(event.zhaomu.shift()!, event.$cell)
    event.goto(2)
  },
  () => {
    ui.auto.show()
    game.delay()
  },
  () => {
    if (moveUnitsDown()) game.delay()
  },
  addEnemy,
  ({ event }) => {
    const unit = event.xingdong.shift()
    if (!unit) return void (event.mechlist = game.treasures.slice())
    event.redo()
    if (!game.players.includes(unit)) return
    for (const run of lib.onphase) run()
    unit.phase()
  },
  ({ event }) => {
    const mech = event.mechlist.shift()
    if (!mech) return
    runMech(mech)
    event.redo()
  },
  ({ event }) => {
    if (_status.turnCount >= _status.turnTotal) return game.over(true)
    game.delay()
    event.goto(0)
  },
]

export default {
  game: { phaseLoopTafang: () => void game.createEvent('phaseLoop').setContent(playRound) },
} satisfies Partial<ModeModule>
