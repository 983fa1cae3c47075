/** Replays the board of the grid modes: units, obstacles and treasures. The modes define the operations. */
import { addSeatHandlers, addTableHandlers } from './handlers.ts'

type Cell = number | string

interface Board {
  addObstacle(x: Cell, y?: number): unknown
  removeObstacle(cell: Cell): unknown
  moveObstacle(cell: Cell, dx: number, dy: number): unknown
  colorObstacle(cell: Cell, colour: string): unknown
  addChessPlayer(character: string, side: unknown, cards: number, cell: Cell): Player
  setChessInfo(): void
}
interface Unit extends Player {
  moveTo(x: any, y?: any): any
  chessFocus(): void
  $gainmod(what: number | Card[]): void
}
interface View {
  /** Portraits of the units in turn order. */
  phasequeue: (HTMLElement & { link: Player })[]
}

const board = game as unknown as Board
const view = ui as unknown as View

/** Removes a unit from its cell and from the turn order. */
export const leaveBoard = (unit: Player): void => {
  delete game.playerMap[unit.dataset.position!]
  const entry = view.phasequeue?.find(({ link }) => link === unit)
  if (!entry) return
  entry.remove()
  view.phasequeue.remove(entry)
}

addTableHandlers({
  initobs: (cells: Cell[]) => cells.forEach((cell) => board.addObstacle(cell, false as never)),
  addObstacle: ([x, y]: [Cell, number?]) => void board.addObstacle(x, y),
  removeObstacle: (cell) => void board.removeObstacle(cell),
  moveObstacle: ([cell, dx, dy]: [Cell, number, number]) => void board.moveObstacle(cell, dx, dy),
  colorObstacle: ([cell, colour]: [Cell, string]) => void board.colorObstacle(cell, colour),
  removeTreasure: (cell: Cell) => {
    game.playerMap[cell]?.delete()
    delete game.playerMap[cell]
  },
  chessSwap: ([before, now]: [Cell, Cell]) => {
    game.playerMap[before]?.classList.remove('current_action')
    game.playerMap[now]?.classList.add('current_action')
  },
  addChessPlayer: (unit: [string, unknown, number, Cell]) => void board.addChessPlayer(...unit),
  removeTafangPlayer: () => {
    ui.fakeme?.hide()
    for (const row of [ui.handcards1Container, ui.handcards2Container]) row.replaceChildren()
    game.me = ui.create.player()
  },
})

addSeatHandlers({
  moveTo: (unit, [x, y]: [number, number]) => void (unit as Unit).moveTo(x, y),
  /** This pause replaces the recorded one. */
  moveTox: (unit, cell: Cell) => {
    delete game.playerMap[unit.dataset.position!]
    unit.dataset.position = String(cell)
    game.playerMap[cell] = unit
    game.delay()
  },
  chessFocus: (unit) => (unit as Unit).chessFocus(),
  chessgainmod: (unit, what: number | PileRow[]) => (unit as Unit).$gainmod(typeof what === 'number' ? what : get.infoCards(what)),
  /** The characters that a leader commands. `chess_tongshuai_skill` selects the one whose skills are used. */
  chess_tongshuai: ({ storage }, owned: Record<string, string[]>) => {
    ;(storage.tongshuai ??= {}).owned = owned
  },
  chess_tongshuai_skill: (unit, [character, skill]: [string, string]) => {
    const mark = unit.marks.tongshuai
    mark?.replaceChildren()
    mark?.setBackground(character, 'character')
    unit.additionalSkills.tongshuai = skill
  },
  deleteChessPlayer: (unit) => {
    unit.delete()
    leaveBoard(unit)
    game.players.remove(unit)
    game.dead.add(unit)
  },
  tafangMe: (unit) => {
    game.swapControl(unit)
    ui.create.fakeme()
    board.setChessInfo()
  },
})
