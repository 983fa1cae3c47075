/** The cells of the board, numbered row by row from the top left, and how units move between them. */

declare global {
  /** A unit, treasure or obstacle in a cell. Obstacles have none of the methods of a seat. */
  type Piece = Player | Obstacle
  type XY = [x: number, y: number]
  type Direction = keyof typeof STEPS

  interface Lib {
    /** The pieces by cell. In replays, `game.playerMap` is the same object. */
    posmap: Record<number | string, Piece>
  }
  interface Ui {
    chesswidth: number
    chessheight: number
  }
  interface Game extends Of<typeof distanceMethods> {
    /** Called after a unit has entered a cell. Defined only by some modes. */
    afterMove?(unit: Player): void
  }
  interface Get {
    chessDistance: typeof chessDistance
  }
  interface Player extends Of<typeof positionMethods> {}
}

/** A node on the board, or the number of a cell. */
export type Where = { dataset: DOMStringMap } | number | string

export const STEPS = { moveLeft: [-1, 0], moveRight: [1, 0], moveUp: [0, -1], moveDown: [0, 1] } satisfies Record<string, XY>

export const getCell = (where: Where): number => Number(typeof where === 'object' ? where.dataset.position : where)

export const getCoordinates = (where: Where): XY => [getCell(where) % ui.chesswidth, Math.floor(getCell(where) / ui.chesswidth)]

const clampToBoard = (value: number, count: number): number => Math.max(0, Math.min(value, count - 1))

/** Returns the cell at a column and row. Clamps coordinates outside the board. */
export const getCellAt = (x: number, y: number): number => clampToBoard(y, ui.chessheight) * ui.chesswidth + clampToBoard(x, ui.chesswidth)

export const listFreeCells = (): number[] =>
  Array.from({ length: ui.chesswidth * ui.chessheight }, (_, i) => i).filter((i) => !lib.posmap[i])

export const clearCell = (piece: Piece): void => {
  if (lib.posmap[getCell(piece)] === piece) delete lib.posmap[getCell(piece)]
}

export const placePiece = (piece: Piece, cell: number): void => {
  clearCell(piece)
  piece.dataset.position = String(cell)
  lib.posmap[cell] = piece
}

export const chessDistance = (a: Where, b: Where): number => {
  const [[x1, y1], [x2, y2]] = [getCoordinates(a), getCoordinates(b)]
  return Math.abs(x1 - x2) + Math.abs(y1 - y2)
}

export const distanceMethods = {
  isChessNeighbour: (a: Where, b: Where): boolean => chessDistance(a, b) === 1,
}

/** Returns the directions towards a target. The one with the greater distance comes first. */
const findStepsTowards = (unit: Player, target: Where | XY): Direction[] => {
  const [[x, y], [toX, toY]] = [getCoordinates(unit), Array.isArray(target) ? target : getCoordinates(target)]
  const across: Direction[] = toX === x ? [] : [toX < x ? 'moveLeft' : 'moveRight']
  const down: Direction[] = toY === y ? [] : [toY < y ? 'moveUp' : 'moveDown']
  return Math.abs(toX - x) > Math.abs(toY - y) ? [...across, ...down] : [...down, ...across]
}

const canStep = (unit: Player, direction: Direction): boolean => unit.movable(...(STEPS[direction] as XY))

const createStep = (direction: Direction) =>
  function (this: Player): boolean {
    if (!canStep(this, direction)) return false
    this.move(...(STEPS[direction] as XY))
    return true
  }

export const positionMethods = {
  getXY(this: Player): XY {
    return getCoordinates(this)
  },
  /** Returns the cell at an offset from the unit, even if it is outside the board. */
  getDataPos(this: Player, dx = 0, dy = 0): number {
    return getCell(this) + dy * ui.chesswidth + dx
  },
  /** Returns whether the cell at an offset from the unit is on the board. */
  hasCell(this: Player, dx: number, dy: number): boolean {
    const [x, y] = getCoordinates(this)
    return x + dx >= 0 && x + dx < ui.chesswidth && y + dy >= 0 && y + dy < ui.chessheight
  },
  getNeighbour(this: Player, dx: number, dy: number): Piece | null {
    return (this.hasCell(dx, dy) && lib.posmap[this.getDataPos(dx, dy)]) || null
  },
  movable(this: Player, dx: number, dy: number): boolean {
    return !!(dx || dy) && this.hasCell(dx, dy) && !this.getNeighbour(dx, dy)
  },
  /** Returns the offsets of the free cells next to the unit: left, right, up, down. */
  openSides(this: Player): XY[] {
    return (Object.values(STEPS) as XY[]).filter((side) => this.movable(...side))
  },
  /** Moves the unit to a column and row. Does nothing if the cell is taken. */
  moveTo(this: Player, x: number, y: number): Player {
    // Replays find the unit by its old cell, so record the move before it happens.
    game.addVideo('moveTo', this, [x, y])
    const cell = getCellAt(x, y)
    if (lib.posmap[cell] || lib.posmap[getCell(this)] !== this) return this
    placePiece(this, cell)
    this.chessFocus!()
    if (!_status.video) game.afterMove?.(this)
    return this
  },
  move(this: Player, dx: number, dy: number): Player {
    const [x, y] = getCoordinates(this)
    return this.moveTo(x + dx, y + dy)
  },
  moveLeft: createStep('moveLeft'),
  moveRight: createStep('moveRight'),
  moveUp: createStep('moveUp'),
  moveDown: createStep('moveDown'),
  canMoveTowards(this: Player, target: Where | XY): boolean {
    return findStepsTowards(this, target).some((direction) => canStep(this, direction))
  },
  /** Moves the unit one step towards the target. Returns the direction, or false if no step is possible. */
  moveTowards(this: Player, target: Where | XY, forbidden: Direction[] = []): Direction | false {
    return findStepsTowards(this, target).find((direction) => !forbidden.includes(direction) && this[direction]()) ?? false
  },
}
