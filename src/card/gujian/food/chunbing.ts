import { createFood } from './food.ts'

export const chunbing = createFood('chunbing', {
  name: '春饼',
  effect: '你的手牌上限+1',
  turns: 5,
  skill: { trigger: { player: 'phaseAfter' }, mod: { maxHandcard: (_player, limit) => limit + 1 } },
  ai: { result: { target: (player, target) => (target === player ? target.needsToDiscard() : Math.sqrt(target.needsToDiscard())) } },
})
