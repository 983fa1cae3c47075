const info = '锁定技，黑色的【杀】对你无效。'

export const renwang: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip2',
    fullskin: true,
    skills: ['renwang_skill'],
    ai: { basic: { equipValue: 7.5 } },
  },
  skills: {
    renwang_skill: {
      audio: true,
      trigger: { target: 'shaBefore' },
      forced: true,
      priority: 6,
      filter: ({ player: user, card }, player) => get.color(card) === 'black' && !user.ignoresArmour(player, card),
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (card.name === 'sha' && get.color(card) === 'black' && !player.ignoresArmour(target, card)) return 'zerotarget'
          },
        },
      },
    },
  },
  texts: {
    renwang: '仁王盾',
    renwang_bg: '盾',
    renwang_info: info,
    renwang_skill: '仁王盾',
    renwang_skill_info: info,
  },
}
