import { createFood } from './food.ts'

export const molicha = createFood('molicha', {
  name: '茉莉茶',
  effect: '你不能成为其他角色的黑色牌的目标',
  turns: 4,
  skill: {
    trigger: { player: 'phaseAfter' },
    $announcesEnd: true,
    mod: { targetEnabled: (card, player, target) => (player !== target && get.color(card) === 'black' ? false : undefined) },
  },
  ai: { result: { target: 1 } },
})
