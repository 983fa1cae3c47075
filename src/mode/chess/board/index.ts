/** The board and its rules. Tower defence and the story mode use them too. */
import { cardAnimations, unitAnimations } from './cards.ts'
import { chessDistance, distanceMethods, positionMethods } from './cells.ts'
import { _attackmove, _chessmove, chooseToMove, moveMethods } from './moving.ts'
import { _tempobstacle, neighbourMethods, obstacleMethods, pressObstacle } from './obstacles.ts'
import { overlayMethods } from './overlay.ts'
import { _phasequeue, pressPortrait, queueMethods } from './queue.ts'
import { createMoveCell, createRangeShadow, pressCell } from './reach.ts'
import { afterRevive, modeSwapPlayer, unitMethods } from './units.ts'
import { _chesscenter, focusMethods, viewMethods } from './view.ts'

export default {
  posmap: {},
  canvasUpdates2: [],
  element: {
    player: { ...positionMethods, ...moveMethods, ...neighbourMethods, ...focusMethods, ...unitAnimations, createRangeShadow },
    card: cardAnimations,
    content: { chooseToMove },
  },
  game: {
    minskin: true,
    singleHandcard: true,
    chess: true,
    modeSwapPlayer,
    afterRevive,
    ...distanceMethods,
    ...obstacleMethods,
    ...unitMethods,
    ...queueMethods,
    ...viewMethods,
    ...overlayMethods,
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
