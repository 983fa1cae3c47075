import { volley } from './volley.ts'

export const nanman: CardFile = {
  kind: {
    ...volley,
    ai: {
      ...volley.ai,
      basic: { order: 9, useful: [5, 1], value: 5 },
      tag: { respond: 1, respondSha: 1, damage: 1, multitarget: 1, multineg: 1 },
    },
  },
  texts: {
    nanman: '南蛮入侵',
    nanman_bg: '蛮',
    nanman_info: '出牌阶段，对所有其他角色使用。每名目标角色须打出一张【杀】，否则受到你造成的1点伤害。',
  },
}
