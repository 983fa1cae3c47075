/** The board and its rules. Tower defence and the story mode use them too. */
import { cardFlights, flights } from './cards.ts'
import { chessDistance, neighbours, steps } from './cells.ts'
import { _attackmove, _chessmove, chooseToMove, moves } from './moving.ts'
import { _tempobstacle, neighbourMethods, obstacles, pressObstacle } from './obstacles.ts'
import { overlay } from './overlay.ts'
import { _phasequeue, pressPortrait, queue } from './queue.ts'
import { createMoveCell, createRangeShadow, pressCell } from './reach.ts'
import { afterRevive, modeSwapPlayer, units } from './units.ts'
import { _chesscenter, focus, view } from './view.ts'

export default {
  posmap: {},
  canvasUpdates2: [],
  element: {
    player: { ...steps, ...moves, ...neighbourMethods, ...focus, ...flights, createRangeShadow },
    card: cardFlights,
    content: { chooseToMove },
  },
  game: {
    minskin: true,
    singleHandcard: true,
    chess: true,
    modeSwapPlayer,
    afterRevive,
    ...neighbours,
    ...obstacles,
    ...units,
    ...queue,
    ...view,
    ...overlay,
  },
  get: { chessDistance, rawAttitude: (from: Player, to: Player): number => (from.side === to.side ? 6 : -6) },
  ui: {
    movegrids: [],
    create: { playergrid: createMoveCell },
    click: { chessInfo: pressPortrait, playergrid: pressCell, obstacle: pressObstacle },
  },
  skill: { _attackmove, _chessmove, _chesscenter, _phasequeue, _tempobstacle },
  translate: { friend: '友', enemy: '敌', neutral: '中', trueColor: 'zhu', falseColor: 'wei', _chessmove: '移动' },
} satisfies Partial<ModeModule>
