/** Replays what happens to the units, obstacles and treasures on a board. */
import { addSeatHandlers, addTableHandlers } from './handlers.ts'

type BoardCell = number | string

interface BoardGame {
  addObstacle(x: BoardCell, y?: number): unknown
  removeObstacle(cell: BoardCell): unknown
  moveObstacle(cell: BoardCell, dx: number, dy: number): unknown
  colorObstacle(cell: BoardCell, colour: string): unknown
  addChessPlayer(character: string, side: unknown, cards: number, cell: BoardCell): Player
  setChessInfo(): void
}
interface BoardUnit extends Player {
  moveTo(x: any, y?: any): any
  chessFocus(): void
  $gainmod(what: number | Card[]): void
}
interface BoardView {
  /** Portraits of the units in turn order. */
  phasequeue: (HTMLElement & { link: Player })[]
}

const boardGame = game as unknown as BoardGame
const boardView = ui as unknown as BoardView

/** Removes a unit from the board and from the turn order. */
export const removeFromBoard = (unit: Player): void => {
  delete game.playerMap[unit.dataset.position!]
  const entry = boardView.phasequeue?.find(({ link }) => link === unit)
  if (!entry) return
  entry.remove()
  boardView.phasequeue.remove(entry)
}

addTableHandlers({
  initobs: (cells: BoardCell[]) => cells.forEach((cell) => boardGame.addObstacle(cell, false as never)),
  addObstacle: ([x, y]: [BoardCell, number?]) => void boardGame.addObstacle(x, y),
  removeObstacle: (cell) => void boardGame.removeObstacle(cell),
  moveObstacle: ([cell, dx, dy]: [BoardCell, number, number]) => void boardGame.moveObstacle(cell, dx, dy),
  colorObstacle: ([cell, colour]: [BoardCell, string]) => void boardGame.colorObstacle(cell, colour),
  removeTreasure: (cell: BoardCell) => {
    game.playerMap[cell]?.delete()
    delete game.playerMap[cell]
  },
  chessSwap: ([before, now]: [BoardCell, BoardCell]) => {
    game.playerMap[before]?.classList.remove('current_action')
    game.playerMap[now]?.classList.add('current_action')
  },
  addChessPlayer: (unit: [string, unknown, number, BoardCell]) => void boardGame.addChessPlayer(...unit),
  removeTafangPlayer: () => {
    ui.fakeme?.hide()
    for (const row of [ui.handcards1Container, ui.handcards2Container]) row.replaceChildren()
    game.me = ui.create.player()
  },
})

addSeatHandlers({
  moveTo: (unit, [x, y]: [number, number]) => void (unit as BoardUnit).moveTo(x, y),
  /** Moves a unit to another cell of the board, then pauses. */
  moveTox: (unit, cell: BoardCell) => {
    delete game.playerMap[unit.dataset.position!]
    unit.dataset.position = String(cell)
    game.playerMap[cell] = unit
    game.delay()
  },
  chessFocus: (unit) => (unit as BoardUnit).chessFocus(),
  chessgainmod: (unit, what: number | PileRow[]) => (unit as BoardUnit).$gainmod(typeof what === 'number' ? what : get.infoCards(what)),
  /** Stores the characters that a ruler commands. */
  chess_tongshuai: ({ storage }, owned: Record<string, string[]>) => {
    ;(storage.tongshuai ??= {}).owned = owned
  },
  /** Shows the character whose skill the ruler uses. */
  chess_tongshuai_skill: (unit, [character, skill]: [string, string]) => {
    const mark = unit.marks.tongshuai
    mark?.replaceChildren()
    mark?.setBackground(character, 'character')
    unit.additionalSkills.tongshuai = skill
  },
  deleteChessPlayer: (unit) => {
    unit.delete()
    removeFromBoard(unit)
    game.players.remove(unit)
    game.dead.add(unit)
  },
  tafangMe: (unit) => {
    game.swapControl(unit)
    ui.create.fakeme()
    boardGame.setChessInfo()
  },
})
