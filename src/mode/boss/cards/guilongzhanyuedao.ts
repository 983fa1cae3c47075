import { createRelic } from './relic.ts'

export const guilongzhanyuedao: CardFile = {
  kind: createRelic('guilongzhanyuedao', 'equip1', { range: 3 }),
  skills: {
    guilongzhanyuedao: {
      trigger: { player: 'shaBegin' },
      forced: true,
      filter: ({ card }) => get.color(card) === 'red',
      content: [({ trigger }) => Object.assign(trigger, { directHit: true })],
    },
  },
  texts: { guilongzhanyuedao: '鬼龙斩月刀', guilongzhanyuedao_info: '锁定技，你使用的红色【杀】不能被【闪】响应。' },
}
