/** Units can move once in their play phase. Damage from a nearby unit pushes them one cell away. */
import { getCell, STEPS, getCoordinates } from './cells.ts'
import { createRangeShadow, removeOfferedCells } from './reach.ts'
import { centreOn } from './view.ts'
import { switchToUnit, waitForPress, stopWaiting } from './waiting.ts'

declare global {
  interface Player extends Of<typeof moveMethods> {}
  interface GameEvent {
    /** Whether this is the regular move of a play phase, not a move by a skill. */
    phasing?: boolean
  }
  interface Game {
    /** Returns the cells that a unit heads for instead of enemies. Defined only by some modes. */
    marchGoals?(unit: Player): number[] | undefined
  }
}

const DEFAULT_MOVE_RANGE = 2
/** After this many failed moves in a turn, the AI stops moving the unit. */
const MAX_FAILED_MOVES = 10
const CLOSE_RANGE_CARDS = ['sha', 'shunshou', 'bingliang']
const OPPOSITE: Record<Direction, Direction> = { moveLeft: 'moveRight', moveRight: 'moveLeft', moveUp: 'moveDown', moveDown: 'moveUp' }

/** Returns how much the AI wants to move a unit. Units with a close-range card approach an enemy. Other units move at random. */
const rateMove = (unit: Player, luck: number): number => {
  if (game.marchGoals?.(unit)) return 1
  const hand = unit.getCards('h')
  if (!hand.some(({ name }) => CLOSE_RANGE_CARDS.includes(name))) return luck - (hand.length <= Math.min(3, unit.hp) ? 0.3 : 0.5)
  const neighbours = [STEPS.moveDown, STEPS.moveUp, STEPS.moveRight, STEPS.moveLeft].map(([dx, dy]) => unit.getNeighbour(dx, dy) as Player)
  const enemy = neighbours.find((piece) => game.players.includes(piece) && piece.side !== unit.side)
  return enemy ? Number(get.distance(unit, enemy, 'attack') < 1) : 1
}

const stepTowardsGoal = (unit: Player, goals: number[]): boolean => {
  const countColumnsTo = (cell: number): number => Math.abs(getCoordinates(cell)[0] - getCoordinates(unit)[0])
  return goals.toSorted((a, b) => countColumnsTo(a) - countColumnsTo(b)).some((goal) => unit.moveTowards(goal))
}

/** Moves an AI unit towards the nearest enemy that it can approach. If there is none, picks a random direction. */
const walkUnit = (unit: Player, steps: number): void => {
  const open = Object.keys(STEPS) as Direction[]
  let back: Direction[] = []
  while (steps-- > 0 && unit.isAlive() && !_status.over) {
    const goals = game.marchGoals?.(unit)
    if (goals) {
      stepTowardsGoal(unit, goals)
      continue
    }
    const enemies = unit.getEnemies().sort((a, b) => get.distance(unit, a) - get.distance(unit, b))
    if (!enemies.length) return
    let step: Direction | false | undefined
    for (const enemy of enemies) step ||= unit.moveTowards(enemy, back)
    step ||= open.randomSort().find((direction) => unit[direction]())
    if (!step) return
    back = [OPPOSITE[step]]
    open.remove(OPPOSITE[step])
    if (unit.wishToMove(Math.random()) <= 0) return
  }
}

/** Offers the local player the free cells in range. Leaves out isolated cells, because no path leads to them. */
const offerCells = (unit: Player, range: number): void => {
  const cells = createRangeShadow.call(unit, range, true)
  for (const cell of cells) {
    if ([unit, ...cells].some((other) => game.isChessNeighbour(cell, other))) continue
    cell.remove()
    ui.movegrids.remove(cell)
  }
}

export const moveMethods = {
  /** Returns how many cells the unit can move in its play phase. */
  moveRange(this: Player): number {
    return game.checkMod(this, DEFAULT_MOVE_RANGE, 'chessMove', this)
  },
  /** Returns how much the AI wants to move this unit, or 0 after too many failed moves. `luck` is a random number. */
  wishToMove(this: Player, luck: number): number {
    if (this.getStat('skill')._chessmovetried >= MAX_FAILED_MOVES) return 0
    return rateMove(this, luck) * (this.isMad() ? -1 : 1)
  },
  /** Lets the unit move. In the result, `bool` is whether the unit has moved, and `move` is its new cell. */
  chooseToMove(this: Player, num?: number, prompt?: string): GameEvent {
    return Object.assign(game.createEvent('chooseToMove').setContent('chooseToMove'), { player: this, num: num || 1, prompt })
  },
}

export const chooseToMove: Steps = [
  ({ event, player, num }) => {
    if (!player.openSides().length) {
      event.result = { bool: false }
      return event.finish()
    }
    switchToUnit(player)
    if (!event.isMine()) return
    event.$asked = true
    offerCells(player, num)
    centreOn(player)
    waitForPress(event, [event.prompt as string], true)
  },
  ({ event, player, num }) => {
    if (event.$asked) {
      removeOfferedCells()
      stopWaiting(event)
    }
    if (event.result) return
    const from = getCell(player)
    walkUnit(player, num)
    event.result = getCell(player) === from ? { bool: false } : { bool: true, move: player.dataset.position }
    if (event.result!.bool) game.delay()
  },
]

export const _chessmove: Skill = {
  enable: 'phaseUse',
  usable: 1,
  direct: true,
  delay: false,
  filter: (_event, player) => player.openSides().length > 0 && player.moveRange() > 0,
  content: [
    ({ player }) => {
      player.chooseToMove(player.moveRange()).phasing = true
    },
    ({ player, result }) => {
      if (result.bool) return
      player.refundSkill('_chessmove')
      const uses = player.getStat('skill')
      uses._chessmovetried = (uses._chessmovetried ?? 0) + 1
    },
  ],
  ai: { order: 5, result: { player: (player) => player.wishToMove(_status.event.getRand()) } },
}

export const _attackmove: Skill = {
  trigger: { player: 'damage' },
  silent: true,
  priority: 50,
  filter: ({ source }, player) => !!source && get.distance(source, player, 'pure') <= 2,
  content: [
    ({ player, trigger }) => {
      const [[x, y], [fromX, fromY]] = [player.getXY(), trigger.source.getXY()]
      const away: XY = [Math.sign(x - fromX), Math.sign(y - fromY)]
      if (player.movable(...away)) player.move(...away)
    },
  ],
}
