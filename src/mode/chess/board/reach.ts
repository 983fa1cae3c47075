/** Marks on free cells: faint ones show how far a card reaches, bright ones offer a move. */
import { cellOf, xyOf } from './cells.ts'

declare global {
  interface MoveCell extends HTMLDivElement {
    /** Whose reach it shows. */
    link: Player
  }
  interface Ui {
    /** The cells of the move that the person is asked for. */
    movegrids: MoveCell[]
  }
  interface Create {
    playergrid: typeof createCell
  }
  interface Click {
    playergrid: typeof pressCell
  }
  interface Game {
    /** Supplied by a mode that keeps the person's units off some cells. */
    isBarred?(cell: number): boolean
  }
}

export const createCell = (unit: Player, dx: number, dy: number): MoveCell | false => {
  const position = unit.getDataPos(dx, dy)
  if (game.isBarred?.(position)) return false
  const cell = Object.assign(ui.create.div('.player.minskin.playergrid', ui.chess), { link: unit })
  cell.dataset.position = String(position)
  return cell
}

export const withdrawCells = (): void => {
  for (const cell of ui.movegrids.splice(0)) cell.delete()
}

export function pressCell(this: MoveCell): void {
  if (!_status.paused || _status.clicked || !ui.movegrids.includes(this)) return
  _status.clicked = true
  withdrawCells()
  this.link.moveTo(...xyOf(this))
  _status.event.result = { bool: true, move: String(cellOf(this)) }
  game.resume()
}

/** Marks the free cells within so many steps, whether or not a way leads there. With true they move the unit; a function takes their presses. */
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
