export const baiyin: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip2',
    fullskin: true,
    skills: ['baiyin_skill'],
    filterLose: (_card, player) => player.isDamaged(),
    onLose: [({ player }) => player.recover()],
    ai: {
      order: 9.5,
      basic: { equipValue: 5 },
      equipValue: (_card, player) => {
        if (player.isHealthy()) return 5
        return player.countCards('h', 'baiyin') ? 6 : 0
      },
    },
  },
  skills: {
    baiyin_skill: {
      audio: true,
      trigger: { player: 'damageBegin' },
      forced: true,
      // Runs after all skills that increase damage.
      priority: -10,
      filter: ({ num, source, card }, player) => num > 1 && !source?.ignoresArmour(player, card),
      content: [
        ({ trigger }) => {
          trigger.num = 1
        },
      ],
    },
  },
  texts: {
    baiyin: '白银狮子',
    baiyin_info: '锁定技，你每次受到伤害时，最多承受1点伤害（防止多余的伤害）；当你失去装备区里的【白银狮子】时，你回复1点体力。',
    baiyin_skill: '白银狮子',
  },
}
