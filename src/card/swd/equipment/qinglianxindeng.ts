import { createArmour } from './gear.ts'

export const qinglianxindeng: CardFile = {
  kind: createArmour(['qinglianxindeng'], 8),
  skills: {
    qinglianxindeng: {
      trigger: { player: 'damageBefore' },
      forced: true,
      priority: 15,
      filter: ({ card, source }, player) => get.type2(card) === 'trick' && !source?.ignoresArmour(player, card),
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        notrick: true,
        effect: {
          target: (card, player, target) => {
            if (get.type(card) === 'trick' && get.tag(card, 'damage') && !player.ignoresArmour(target, card)) return 'zeroplayertarget'
          },
        },
      },
    },
  },
  texts: { qinglianxindeng: '青莲心灯', qinglianxindeng_info: '锁定技，防止锦囊牌对你造成的伤害。' },
}
