import { createRelic } from './relic.ts'

export const qimenbagua: CardFile = {
  kind: createRelic('qimenbagua', 'equip2'),
  skills: {
    qimenbagua: {
      trigger: { target: 'shaBefore' },
      forced: true,
      filter: ({ player: user, card }, player) => !user.ignoresArmour(player, card),
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        effect: {
          target: (card, player, target) => (card.name === 'sha' && !player.ignoresArmour(target, card) ? 'zerotarget' : undefined),
        },
      },
    },
  },
  texts: { qimenbagua: '奇门八卦', qimenbagua_info: '锁定技，【杀】对你无效。' },
}
