import { createFood, attackFoodValue } from './food.ts'

export const qingtuan = createFood('qingtuan', {
  name: '青团',
  effect: '你在回合内使用首张杀时摸一张牌',
  turns: 2,
  skill: {
    trigger: { player: 'phaseAfter' },
    group: 'qingtuan_draw',
    subSkill: {
      draw: {
        trigger: { player: 'useCard' },
        forced: true,
        usable: 1,
        filter: ({ card }, player) => card.name === 'sha' && _status.currentPhase === player,
        content: [({ player }) => player.draw()],
      },
    },
  },
  ai: { order: 4, result: attackFoodValue },
})
