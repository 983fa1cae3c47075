import { createFood } from './food.ts'

export const liyutang = createFood('liyutang', {
  name: '鲤鱼汤',
  effect: '结束阶段，若你的体力值为全场最少或之一，你获得一点护甲',
  turns: 2,
  skill: {
    trigger: { player: 'phaseEnd' },
    content: [
      ({ player }) => {
        if (!player.isMinHp()) return
        player.logSkill('liyutang')
        player.changeHujia()
      },
    ],
  },
  ai: {
    result: {
      target: (player, target) => {
        if (!target.isMinHp()) return 1 / Math.max(1, target.hp)
        return target === player ? 2 : 1.5
      },
    },
  },
})
