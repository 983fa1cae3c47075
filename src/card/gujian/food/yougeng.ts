import { createFood } from './food.ts'

export const yougeng = createFood('yougeng', {
  name: '酉羹',
  effect: '准备阶段，若你的体力值为全场最少或之一，你回复一点体力',
  turns: 2,
  skill: {
    trigger: { player: 'phaseBegin' },
    content: [
      ({ player }) => {
        if (!player.isDamaged() || !player.isMinHp()) return
        player.logSkill('yougeng')
        player.recover()
      },
    ],
  },
  ai: {
    result: {
      target: (player, target) => {
        if (target.isHealthy()) return player.needsToDiscard() ? 0.1 : 0
        return target.isMinHp() ? 1.5 : 1 / Math.max(1, target.hp)
      },
    },
  },
})
