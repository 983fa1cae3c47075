/** The maps: lanes between walls lead down to an open area and to the exits. */
import { listFreeCells, getCoordinates } from '../chess/board/cells.ts'
import { addScene, buildStrip, closeOpenCard } from './strip.ts'

declare global {
  interface BattleMap {
    name: string
    size: XY
    /** The columns with an exit in the last row. */
    exits: number[]
  }
  interface Status {
    map: BattleMap
    mapname: string
    /** The cells with an exit. */
    tafangend: string[]
  }
  interface Game {
    /** Lets the local player choose a map. The result is its id. Only for extensions: the mode itself always uses the medium map. */
    loadMap(): void
  }
}

const map: Record<string, BattleMap> = {
  basic_small: { name: '小型战场', size: [6, 11], exits: [2, 3] },
  basic_medium: { name: '中型战场', size: [9, 11], exits: [3, 4, 5] },
  basic_large: { name: '大型战场', size: [12, 11], exits: [4, 5, 6, 7] },
}

const LANE_LENGTH = 8

export const isWall = ({ size: [width, height], exits }: BattleMap, [x, y]: XY): boolean => {
  if (y === height - 1) return !exits.includes(x)
  return y < LANE_LENGTH ? x % 3 !== 1 : x === 0 || x === width - 1
}

/** Builds the board of a map with its exits, but without the walls. Replays record the walls separately. */
export const buildMap = (id: string): void => {
  _status.mapname = Object.hasOwn(map, id) ? id : 'basic_medium'
  const { size, exits } = (_status.map = map[_status.mapname])
  ;[ui.chesswidth, ui.chessheight] = size
  game.initChess()
  _status.tafangend = exits.map((x) => String((size[1] - 1) * size[0] + x))
  for (const cell of _status.tafangend) ui.create.div('.exit', '出口', ui.chess).dataset.position = cell
}

/** Builds the walls of the current map and returns their positions. */
export const buildWalls = (): string[] => {
  const walls = listFreeCells().filter((cell) => isWall(_status.map, getCoordinates(cell)))
  for (const cell of walls) game.addObstacle(String(cell), false)
  return walls.map(String)
}

const loadMap: Steps = [
  ({ event }) => {
    const { map: open = Object.keys(map), newmap = [] } = lib.storage as Record<string, string[] | undefined>
    const strip = ui.window.appendChild(buildStrip()).animate('start')
    for (const [id, { name }] of Object.entries(map)) {
      const closeMapChoice = (): void => {
        event.result = id
        strip.delete()
        setTimeout(game.resume, 300)
      }
      addScene(strip, {
        name,
        enabled: open.includes(id),
        isNew: newmap.includes(id),
        fillBack(back, wasNew) {
          if (wasNew) void game.changeSaved<string[]>('newmap', [], (ids) => void ids.remove(id))
          ui.create.div('.menubutton.large', '进入', back, closeMapChoice)
        },
      })
    }
    event.custom.add.window = (taken: boolean) => taken || closeOpenCard(strip)
    game.pause()
  },
]

export default {
  tafang: { map },
  game: { loadMap: () => void game.createEvent('loadMap', false).setContent(loadMap) },
} satisfies Partial<ModeModule>
