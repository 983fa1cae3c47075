import { createFood } from './food.ts'

export const gudonggeng = createFood('gudonggeng', {
  name: '骨董羹',
  effect: '当你下一次受到杀造成的伤害时，令伤害-1',
  turns: 3,
  skill: {
    trigger: { player: 'phaseBegin' },
    group: 'gudonggeng_damage',
    subSkill: {
      damage: {
        trigger: { player: 'damageBegin' },
        forced: true,
        filter: ({ card, num }) => card?.name === 'sha' && num > 0,
        content: [
          ({ player, trigger }) => {
            trigger.num--
            player.removeSkill('gudonggeng')
          },
        ],
      },
    },
    ai: { effect: { target: (card, player, target) => (card.name === 'sha' && get.attitude(player, target) < 0 ? 0.5 : undefined) } },
  },
  ai: { result: { target: (player, target) => (target === player && !player.hasShan() ? 2 : 1 / Math.max(1, target.hp)) } },
})
