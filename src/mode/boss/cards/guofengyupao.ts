import { createRelic } from './relic.ts'

export const guofengyupao: CardFile = {
  kind: createRelic('guofengyupao', 'equip2'),
  skills: {
    guofengyupao: {
      mod: { targetEnabled: (card, player, target) => (player !== target && get.type(card) === 'trick' ? false : undefined) },
    },
  },
  texts: { guofengyupao: '国风玉袍', guofengyupao_info: '锁定技，你不能成为其他角色使用的普通锦囊牌的目标。' },
}
