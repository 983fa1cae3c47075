/** Marks free cells: faintly to show the range of a card, or brightly to offer a move. */
import { getCell, getCoordinates } from './cells.ts'

declare global {
  interface MoveCell extends HTMLDivElement {
    /** The unit whose range is shown. */
    link: Player
  }
  interface Ui {
    /** The cells that are offered for the current move. */
    movegrids: MoveCell[]
  }
  interface Create {
    playergrid: typeof createMoveCell
  }
  interface Click {
    playergrid: typeof pressCell
  }
  interface Game {
    /** Whether the mode forbids the local player's units to enter a cell. */
    isBarred?(cell: number): boolean
  }
}

export const createMoveCell = (unit: Player, dx: number, dy: number): MoveCell | false => {
  const position = unit.getDataPos(dx, dy)
  if (game.isBarred?.(position)) return false
  const cell = Object.assign(ui.create.div('.player.minskin.playergrid', ui.chess), { link: unit })
  cell.dataset.position = String(position)
  return cell
}

export const removeOfferedCells = (): void => {
  for (const cell of ui.movegrids.splice(0)) cell.delete()
}

export function pressCell(this: MoveCell): void {
  if (!_status.paused || _status.clicked || !ui.movegrids.includes(this)) return
  _status.clicked = true
  removeOfferedCells()
  this.link.moveTo(...getCoordinates(this))
  _status.event.result = { bool: true, move: String(getCell(this)) }
  game.resume()
}

/** Marks the free cells within a distance, even if no path leads there. With `press` set to true, a press moves the unit. */
export function createRangeShadow(this: Player, reach: number, press?: true | ((this: MoveCell) => void)): MoveCell[] {
  for (const old of ui.chess.querySelectorAll('.playergrid')) old.remove()
  const cells: MoveCell[] = []
  for (let dx = -reach; dx <= reach; dx++)
    for (let dy = Math.abs(dx) - reach; dy <= reach - Math.abs(dx); dy++) {
      const cell = this.movable(dx, dy) && ui.create.playergrid(this, dx, dy)
      if (!cell) continue
      cells.push(cell)
      cell.classList.add(press ? 'pointerdiv' : 'temp')
      if (press) cell.listen(press === true ? ui.click.playergrid : press)
    }
  if (press === true) ui.movegrids.push(...cells)
  return cells
}
