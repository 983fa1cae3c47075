import { createFood } from './food.ts'

export const mapodoufu = createFood('mapodoufu', {
  name: '麻婆豆腐',
  effect: '结束阶段，你随机弃置一名随机敌人的一张随机牌',
  turns: 2,
  skill: {
    trigger: { player: 'phaseEnd' },
    content: [
      ({ player }) => {
        const [enemy] = player.pickEnemies(1, { filter: (seat) => seat.countCards('he'), line: false, expose: 0.2 })
        if (!enemy) return
        player.logSkill('mapodoufu', enemy)
        enemy.randomDiscard()
      },
    ],
  },
  ai: { value: 5, result: { target: (player, target) => (target === player ? 2 : 1) } },
})
