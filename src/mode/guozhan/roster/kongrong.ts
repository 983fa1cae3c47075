export const gz_kongrong: Character = {
  entry: ['male', 'qun', 3, ['gzmingshi', 'lirang']],
  skills: {
    gzmingshi: {
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: ({ num, source }) => num > 0 && source?.isUnseen(2),
      content: [({ trigger }) => void trigger.num--],
      ai: {
        effect: {
          target: (card, player, target) => {
            const damage = get.tag(card, 'damage')
            if (damage && player.isUnseen(2) && !player.hasSkillTag('jueqing', false, target)) return damage > 1 ? 0.5 : 0
          },
        },
      },
    },
  },
  texts: {
    gz_kongrong: '孔融',
    gzmingshi: '名士',
    gzmingshi_info: '锁定技，当你受到伤害时，若伤害来源有暗置的武将牌，此伤害-1。',
  },
}
