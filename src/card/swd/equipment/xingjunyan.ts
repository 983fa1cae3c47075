import { createTreasure } from './gear.ts'

export const xingjunyan: CardFile = {
  kind: createTreasure(['xingjunyan'], 4),
  skills: {
    xingjunyan: {
      trigger: { source: 'damageBegin', player: 'damageBegin' },
      forced: true,
      filter: ({ card }) => card?.name === 'sha',
      content: [({ trigger }) => void trigger.num++],
      ai: { effect: { target: (card) => (card.name === 'sha' ? [1, -2] : undefined) } },
    },
  },
  texts: { xingjunyan: '星君眼', xingjunyan_info: '你的【杀】造成的伤害+1；【杀】对你造成的伤害+1。' },
}
