/** Adds and removes units and treasures, and switches the local player to another unit. */
import { getCell, chessDistance, clearCell, listFreeCells, placePiece } from './cells.ts'
import { removePortrait } from './queue.ts'

declare global {
  interface Game extends Of<typeof unitMethods> {}
  interface Player {
    /** The number of turns until a treasure disappears. */
    life?: number
  }
  interface Status {
    /** The units of each side in order of arrival, in modes that track them. */
    friends: Player[]
    enemies: Player[]
  }
}

const FADE_MS = 500

const createPiece = (identity: string, colour: string, cell: number, entry: string): Player => {
  const piece: Player = ui.create.player(ui.chess)
  piece.animate(entry)
  piece.getId()
  piece.identity = identity
  piece.setIdentity().node.identity.dataset.color = colour
  placePiece(piece, cell)
  return piece
}

/** Creates a unit that has no character yet. */
export const createUnit = (enemy: boolean, side: boolean, cell: number): Player => {
  const unit = createPiece(enemy ? 'enemy' : 'friend', get.translation(side + 'Color'), cell, 'start')
  unit.side = side
  game.players.push(unit)
  return unit
}

const createTreasure = (cell: number): Player => {
  const treasure = createPiece('neutral', 'zhong', cell, 'judgestart')
  for (const node of [treasure, treasure.node.hp]) node.classList.add('treasure')
  treasure.life = 6 + Math.floor(Math.random() * 6)
  game.treasures.push(treasure)
  return treasure
}

/** Removes a piece. Its cell is free at once, while the piece fades out. */
export const removePiece = (piece: Player): void => {
  clearCell(piece)
  removePortrait(piece)
  game.treasures.remove(piece)
  setTimeout(() => lib.posmap[getCell(piece)] === piece || piece.delete(), FADE_MS)
}

/** Removes a unit that has died or left the board. */
export const removeDeadUnit = (unit: Player): void => {
  game.addVideo('deleteChessPlayer', unit)
  removePiece(unit)
}

/** Switches to each unit of the local player's side, and stays with the last one. */
export const switchToLastUnit = (): void => {
  for (const unit of game.players.filter(({ side }) => side === game.me.side)) game.modeSwapPlayer!(unit)
}

/** Returns the wanted cell if it is free, otherwise a random free one. On a full board, removes a random obstacle first. */
const chooseFreeCell = (wanted?: number | string | null): number => {
  if (wanted != null && wanted !== '' && !lib.posmap[wanted]) return Number(wanted)
  if (!listFreeCells().length) game.removeObstacle(game.obstacles.randomGet())
  return listFreeCells().randomGet()
}

/** A revived unit returns to the cell where it died, or to the nearest free cell. */
export const afterRevive = (unit: Player): void => {
  const [nearest] = listFreeCells().sort((a, b) => chessDistance(a, unit) - chessDistance(b, unit))
  placePiece(unit, chooseFreeCell(nearest))
  unit.fix()
  ui.chess.append(unit)
  _status[unit.identity === 'enemy' ? 'enemies' : 'friends']?.add(unit)
  game.arrangePlayers()
  game.setChessInfo()
  if (unit.side === game.me.side && !game.players.includes(game.me)) game.modeSwapPlayer!(unit)
}

export const unitMethods = {
  /** The neutral pieces in order of arrival. They are not in `game.players`. */
  treasures: [] as Player[],
  /** Adds a unit or treasure in the cell `position`, or in a random cell if that is taken. */
  addChessPlayer(character: string, enemy?: boolean | 'treasure', cards?: number, position?: number | string | null): Player {
    const count = typeof cards === 'number' ? cards : 4
    const cell = chooseFreeCell(position)
    const piece = enemy === 'treasure' ? createTreasure(cell) : createUnit(!!enemy, !!enemy !== !!game.me.side, cell)
    game.addVideo('addChessPlayer', null, [character, enemy, count, cell])
    piece.init(character)
    // If the character has no kingdom, `init` has added an empty string to `lib.group`.
    lib.group.remove('')
    game.arrangePlayers()
    if (count && !_status.video) piece.directgain(get.topCards(count))
    piece.chessFocus!()
    game.setChessInfo()
    if (!_status.video && enemy !== 'treasure') game.triggerEnter(piece)
    return piece
  },
  removeTreasure(treasure: Player): void {
    game.addVideo('removeTreasure', null, getCell(treasure))
    removePiece(treasure)
  },
}

export const modeSwapPlayer = (unit: Player): void => {
  game.addVideo('chessSwap', null, [game.me.dataset.position, unit.dataset.position])
  game.me.classList.remove('current_action')
  unit.classList.add('current_action')
  game.swapControl(unit)
  unit.chessFocus!()
  ui.create.fakeme()
}
