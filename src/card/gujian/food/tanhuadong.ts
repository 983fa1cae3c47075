import { createFood } from './food.ts'

export const tanhuadong = createFood('tanhuadong', {
  name: '昙花冻',
  effect: '出牌阶段结束时，你摸一张牌',
  turns: 3,
  skill: {
    trigger: { player: 'phaseEnd' },
    group: 'tanhuadong_draw',
    subSkill: { draw: { trigger: { player: 'phaseUseEnd' }, forced: true, content: [({ player }) => player.draw()] } },
  },
  ai: { value: 5, result: { target: 1 } },
})
