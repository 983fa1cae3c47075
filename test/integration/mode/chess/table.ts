/** Creates boards from text. */
import { afterEach, vi } from 'vitest'
import { createUnit } from '../../../../src/mode/chess/board/units.ts'
import '../../../page.ts'
import { clearTable } from '../../../table.ts'

// Finish pending scroll and fade animations, because they need the board.
afterEach(() => {
  _status.over = true
  vi.advanceTimersByTime(3000)
})

/**
 * Creates a board from rows of text. `#` stands for an obstacle, a lowercase letter for a unit of the local player's side, and an
 * uppercase letter for an enemy. `units` holds the character and hand cards of each letter, in alphabetical order. By default, a unit has
 * no skills. The local player controls the first unit.
 */
export const createBoard = (rows: string[], ...units: string[][]): Player[] => {
  clearTable()
  ui.arena.classList.remove('leaderhide', 'mustering')
  Object.assign(game, { me: ui.create.player(), obstacles: [], treasures: [] })
  Object.assign(_status, { over: false, friends: [], enemies: [], tafangend: [] })
  Object.assign(ui, { chesswidth: rows[0].length, chessheight: rows.length, movegrids: [] })
  lib.posmap = {}
  game.initChess()
  ui.create.cards()
  const signs = [...rows.join('')]
  signs.forEach((sign, cell) => sign === '#' && game.addObstacle(String(cell), false))
  const letters = signs.filter((sign) => /\w/.test(sign)).sort((a, b) => a.localeCompare(b))
  const placedUnits = letters.map((letter, i) => {
    const [character, ...cards] = units[i] ?? []
    const enemy = letter < 'a'
    const unit = createUnit(enemy, enemy, signs.indexOf(letter))
    unit.init(character || 'caocao', undefined, !!character)
    for (const name of cards) ui.create.card(unit.node.handcards1).init(['spade', 7, name])
    _status[enemy ? 'enemies' : 'friends'].push(unit)
    return unit
  })
  game.modeSwapPlayer!(placedUnits[0])
  game.arrangePlayers()
  return placedUnits
}

/** Returns the board in the format of `createBoard`, with `+` for temporary obstacles. */
export const drawBoard = (units: Player[]): string[] => {
  const getSign = (piece?: Piece): string => {
    if (!piece) return '.'
    if (!('hp' in piece)) return piece.tempObstacle ? '+' : '#'
    const letter = 'abcdefgh'[units.indexOf(piece)] ?? '?'
    return piece.side ? letter.toUpperCase() : letter
  }
  const { chesswidth: width, chessheight: height } = ui
  return Array.from({ length: height }, (_, y) => Array.from({ length: width }, (_, x) => getSign(lib.posmap[y * width + x])).join(''))
}

/** Returns the cells that are offered for a move. */
export const listOfferedCells = (): number[] =>
  [...ui.chess.querySelectorAll<HTMLElement>('.playergrid:not(.removing)')]
    .map(({ dataset }) => Number(dataset.position))
    .sort((a, b) => a - b)

export const pressCell = (cell: number): void => {
  _status.clicked = false
  ui.chess.querySelector<HTMLElement>(`.player[data-position='${cell}']:not(.removing)`)!.click()
}
