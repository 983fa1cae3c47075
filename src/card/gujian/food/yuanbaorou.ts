import { createFood, attackFoodValue } from './food.ts'

export const yuanbaorou = createFood('yuanbaorou', {
  name: '元宝肉',
  effect: '你在出牌阶段可以额外使用一张杀',
  turns: 4,
  skill: { trigger: { player: 'phaseAfter' }, mod: { cardUsable: (card, _player, uses) => (card.name === 'sha' ? uses + 1 : undefined) } },
  ai: { result: attackFoodValue },
})
