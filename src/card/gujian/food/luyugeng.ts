import { createFood } from './food.ts'

export const luyugeng = createFood('luyugeng', {
  name: '鲈鱼羹',
  effect: '准备阶段，你对一名体力值全场最高的随机敌人造成一点雷属性伤害',
  turns: 2,
  skill: {
    trigger: { player: 'phaseBegin' },
    content: [
      ({ player }) => {
        const [enemy] = player.pickEnemies(1, { filter: (seat) => seat.isMaxHp(), line: false })
        if (!enemy) return
        player.logSkill('luyugeng', enemy, 'thunder')
        enemy.damage('thunder')
      },
    ],
  },
  ai: { result: { target: 1 } },
})
