/** The cells of the board, counted row by row from the top left, and how units step from one to another. */

declare global {
  /** What stands in a cell: a unit, a treasure or an obstacle. An obstacle has none of a seat's methods. */
  type Piece = Player | Obstacle
  type XY = [x: number, y: number]
  type Direction = keyof typeof STEPS

  interface Lib {
    /** What stands where. In a replay it is `game.playerMap` too. */
    posmap: Record<number | string, Piece>
  }
  interface Ui {
    chesswidth: number
    chessheight: number
  }
  interface Game extends Of<typeof neighbours> {
    /** Supplied by a mode in which a cell may do something to who comes there. */
    afterMove?(unit: Player): void
  }
  interface Get {
    chessDistance: typeof chessDistance
  }
  interface Player extends Of<typeof steps> {}
}

/** A node on the board, or a position. */
export type Where = { dataset: DOMStringMap } | number | string

export const STEPS = { moveLeft: [-1, 0], moveRight: [1, 0], moveUp: [0, -1], moveDown: [0, 1] } satisfies Record<string, XY>

export const cellOf = (where: Where): number => Number(typeof where === 'object' ? where.dataset.position : where)

export const xyOf = (where: Where): XY => [cellOf(where) % ui.chesswidth, Math.floor(cellOf(where) / ui.chesswidth)]

const clamp = (value: number, count: number): number => Math.max(0, Math.min(value, count - 1))

/** What lies beyond an edge is pulled back onto the board. */
export const cellAt = (x: number, y: number): number => clamp(y, ui.chessheight) * ui.chesswidth + clamp(x, ui.chesswidth)

export const freeCells = (): number[] => Array.from({ length: ui.chesswidth * ui.chessheight }, (_, i) => i).filter((i) => !lib.posmap[i])

export const freeCell = (piece: Piece): void => {
  if (lib.posmap[cellOf(piece)] === piece) delete lib.posmap[cellOf(piece)]
}

export const putOn = (piece: Piece, cell: number): void => {
  freeCell(piece)
  piece.dataset.position = String(cell)
  lib.posmap[cell] = piece
}

export const chessDistance = (a: Where, b: Where): number => {
  const [[x1, y1], [x2, y2]] = [xyOf(a), xyOf(b)]
  return Math.abs(x1 - x2) + Math.abs(y1 - y2)
}

export const neighbours = {
  isChessNeighbour: (a: Where, b: Where): boolean => chessDistance(a, b) === 1,
}

/** The steps that bring a unit closer, along the longer way first; of equal ones up or down. */
const towards = (unit: Player, target: Where | XY): Direction[] => {
  const [[x, y], [toX, toY]] = [xyOf(unit), Array.isArray(target) ? target : xyOf(target)]
  const across: Direction[] = toX === x ? [] : [toX < x ? 'moveLeft' : 'moveRight']
  const down: Direction[] = toY === y ? [] : [toY < y ? 'moveUp' : 'moveDown']
  return Math.abs(toX - x) > Math.abs(toY - y) ? [...across, ...down] : [...down, ...across]
}

const isOpen = (unit: Player, direction: Direction): boolean => unit.movable(...(STEPS[direction] as XY))

const stepper = (direction: Direction) =>
  function (this: Player): boolean {
    if (!isOpen(this, direction)) return false
    this.move(...(STEPS[direction] as XY))
    return true
  }

export const steps = {
  getXY(this: Player): XY {
    return xyOf(this)
  },
  /** The position so far from this unit, whether or not the board reaches there. */
  getDataPos(this: Player, dx = 0, dy = 0): number {
    return cellOf(this) + dy * ui.chesswidth + dx
  },
  /** Whether the board reaches so far from this unit. */
  hasCell(this: Player, dx: number, dy: number): boolean {
    const [x, y] = xyOf(this)
    return x + dx >= 0 && x + dx < ui.chesswidth && y + dy >= 0 && y + dy < ui.chessheight
  },
  getNeighbour(this: Player, dx: number, dy: number): Piece | null {
    return (this.hasCell(dx, dy) && lib.posmap[this.getDataPos(dx, dy)]) || null
  },
  movable(this: Player, dx: number, dy: number): boolean {
    return !!(dx || dy) && this.hasCell(dx, dy) && !this.getNeighbour(dx, dy)
  },
  /** The offsets of the free cells beside this unit: left, right, up, down. */
  openSides(this: Player): XY[] {
    return (Object.values(STEPS) as XY[]).filter((side) => this.movable(...side))
  },
  /** Nothing moves into a cell that is taken. */
  moveTo(this: Player, x: number, y: number): Player {
    // The record names the unit by the cell that it leaves.
    game.addVideo('moveTo', this, [x, y])
    const cell = cellAt(x, y)
    if (lib.posmap[cell] || lib.posmap[cellOf(this)] !== this) return this
    putOn(this, cell)
    this.chessFocus!()
    if (!_status.video) game.afterMove?.(this)
    return this
  },
  move(this: Player, dx: number, dy: number): Player {
    const [x, y] = xyOf(this)
    return this.moveTo(x + dx, y + dy)
  },
  moveLeft: stepper('moveLeft'),
  moveRight: stepper('moveRight'),
  moveUp: stepper('moveUp'),
  moveDown: stepper('moveDown'),
  canMoveTowards(this: Player, target: Where | XY): boolean {
    return towards(this, target).some((direction) => isOpen(this, direction))
  },
  /** One step, if there is one. Answers which. */
  moveTowards(this: Player, target: Where | XY, forbidden: Direction[] = []): Direction | false {
    return towards(this, target).find((direction) => !forbidden.includes(direction) && this[direction]()) ?? false
  },
}
