import { volley } from './volley.ts'

export const wanjian: CardFile = {
  kind: {
    ...volley,
    ai: {
      ...volley.ai,
      basic: { order: 9, useful: 1, value: 5 },
      tag: { respond: 1, respondShan: 1, damage: 1, multitarget: 1, multineg: 1 },
    },
  },
  texts: {
    wanjian: '万箭齐发',
    wanjian_bg: '箭',
    wanjian_info: '出牌阶段，对所有其他角色使用。每名目标角色须打出一张【闪】，否则受到你造成的1点伤害。',
  },
}
