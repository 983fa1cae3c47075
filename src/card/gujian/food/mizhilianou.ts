import { createFood } from './food.ts'

export const mizhilianou = createFood('mizhilianou', {
  name: '蜜汁藕',
  effect: '你可以将一张红桃牌当作桃使用',
  turns: 4,
  skill: {
    trigger: { player: 'phaseAfter' },
    group: 'mizhilianou_use',
    subSkill: {
      use: {
        enable: 'chooseToUse',
        filterCard: { suit: 'heart' },
        position: 'he',
        viewAs: { name: 'tao' },
        viewAsFilter: (player) => player.hasCard({ suit: 'heart' }, 'he'),
        prompt: '将一张红桃牌当桃使用',
        check: (card) => 10 - get.value(card),
        ai: { save: true, respondTao: true, skillTagFilter: (player) => player.hasCard({ suit: 'heart' }, 'he') },
      },
    },
  },
  ai: {
    result: {
      target: (player, target) => {
        if (target !== player) return target.isDamaged() ? 1 : 0.5
        if (!target.hasCard({ suit: 'heart' }, 'he')) return 0.2
        return target.isDamaged() ? 1.5 : 0.5
      },
    },
  },
})
