/** Obstacles: permanent ones, and blue ones that disappear after some turns. */
import { getCellAt, getCell, clearCell, placePiece, STEPS, type Where, getCoordinates } from './cells.ts'
import { waitForPress, stopWaiting } from './waiting.ts'

declare global {
  interface Obstacle extends HTMLDivElement {
    /** The number of turns until a temporary obstacle disappears. */
    tempObstacle?: number
  }
  interface Game extends Of<typeof obstacleMethods> {}
  interface Click {
    obstacle: typeof pressObstacle
  }
  interface Player extends Of<typeof neighbourMethods> {}
  interface GameEvent {
    /** Whether the player is choosing an obstacle. */
    chooseObstacle?: boolean
    /** The obstacles that the player can choose. */
    obstacles?: Obstacle[]
    /** The chosen obstacle. */
    obstacle?: Obstacle
  }
}

const findObstacle = (where: Where): Obstacle | undefined => game.obstacles.find((obstacle) => getCell(obstacle) === getCell(where))

export function pressObstacle(this: Obstacle): void {
  const { event, paused, clicked } = _status
  if (!paused || clicked || !event.chooseObstacle || !event.obstacles!.includes(this)) return
  _status.clicked = true
  event.obstacle = this
  game.resume()
}

export const obstacleMethods = {
  obstacles: [] as Obstacle[],
  /** Adds an obstacle at a column and row. If `x` is a string, it is the cell number instead. */
  addObstacle(x: number | string, y?: number | false): Obstacle | null {
    // If `y` is false, the caller records the obstacle for replays.
    if (y !== false) game.addVideo('addObstacle', null, [x, y])
    const cell = typeof x === 'string' ? Number(x) : getCellAt(x, y || 0)
    if (lib.posmap[cell]) return null
    const obstacle: Obstacle = ui.create.div('.player.minskin.obstacle', ui.chess, ui.click.obstacle).animate('start')
    placePiece(obstacle, cell)
    game.obstacles.push(obstacle)
    return obstacle
  },
  addTempObstacle(x: number, y: number, turns: number): void {
    const obstacle = game.addObstacle(x, y)
    if (!obstacle) return
    game.colorObstacle(obstacle, 'blue')
    obstacle.tempObstacle = turns
  },
  removeObstacle(where: Where): void {
    const obstacle = findObstacle(where)
    if (!obstacle) return
    game.addVideo('removeObstacle', null, getCell(obstacle))
    game.obstacles.remove(obstacle)
    clearCell(obstacle)
    obstacle.delete()
  },
  /** Moves an obstacle by a number of columns and rows. Returns false if the new cell is taken. */
  moveObstacle(where: Where, dx: number, dy: number): boolean {
    const obstacle = findObstacle(where)
    const [x, y] = getCoordinates(where)
    const cell = getCellAt(x + dx, y + dy)
    if (!obstacle || lib.posmap[cell]) return false
    game.addVideo('moveObstacle', null, [getCell(obstacle), dx, dy])
    placePiece(obstacle, cell)
    return true
  },
  colorObstacle(where: Where, colour: string): void {
    const obstacle = findObstacle(where)
    if (!obstacle) return
    game.addVideo('colorObstacle', null, [getCell(obstacle), colour])
    obstacle.dataset.obscolor = colour
  },
  /** Asks the local player to press an obstacle. The event's `obstacle` stays undefined after a cancel, or if auto-play takes over. */
  chooseObstacle(offered: Obstacle[], prompt: string[], optional = false): GameEvent {
    const event = game.createEvent('chooseObstacle', false).setContent([
      ({ event }) => {
        for (const obstacle of offered) obstacle.classList.add('glow')
        waitForPress(event, prompt, optional)
      },
      ({ event }) => {
        for (const obstacle of offered) obstacle.classList.remove('glow')
        stopWaiting(event)
      },
    ])
    return Object.assign(event, { chooseObstacle: true, obstacles: offered })
  },
}

export const neighbourMethods = {
  /** Returns the obstacles next to the unit. An obstacle is `pushable` if the cell behind it is free. */
  obstaclesBeside(this: Player): { obstacle: Obstacle; side: XY; pushable: boolean }[] {
    return (Object.values(STEPS) as XY[]).flatMap(([dx, dy]) => {
      const obstacle = this.getNeighbour(dx, dy) as Obstacle
      return game.obstacles.includes(obstacle) ? { obstacle, side: [dx, dy], pushable: this.movable(2 * dx, 2 * dy) } : []
    })
  },
}

export const _tempobstacle: Skill = {
  trigger: { player: 'phaseAfter' },
  silent: true,
  filter: () => game.obstacles.some(({ tempObstacle }) => tempObstacle),
  content: [
    () => {
      for (const obstacle of game.obstacles.slice()) if (obstacle.tempObstacle && !--obstacle.tempObstacle) game.removeObstacle(obstacle)
    },
  ],
}
