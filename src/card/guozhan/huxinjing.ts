export const huxinjing: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip2',
    fullskin: true,
    skills: ['huxinjing'],
    ai: { basic: { equipValue: 6 } },
  },
  skills: {
    huxinjing: {
      trigger: { player: 'damageBefore' },
      filter: ({ num, source, card }, player) => num >= player.hp && !source?.ignoresArmour(player, card),
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.discard(player.getEquip('huxinjing'))
        },
      ],
    },
  },
  texts: {
    huxinjing: '护心镜',
    huxinjing_bg: '镜',
    huxinjing_info: '当你受到伤害时，若伤害值大于或等于你的体力值，则你可以将【护心镜】置入弃牌堆，然后防止此伤害。',
  },
}
