export const boss_jiarenzidan: Character = {
  entry: ['male', 'wei', 5, ['boss_chiying', 'boss_jingfan'], ['jiangeboss', 'hiddenboss', 'bossallowed'], 'wei'],
  skills: {
    boss_chiying: {
      audio: 2,
      trigger: { global: 'damageBegin' },
      priority: -11,
      forced: true,
      filter: ({ player: hurt, num }, player) => num > 1 && hurt.isFriendOf(player),
      content: [({ trigger }) => void (trigger.num = 1)],
    },
    boss_jingfan: { locked: true, global: 'boss_jingfan2' },
    boss_jingfan2: {
      mod: {
        globalFrom: (from, to, distance) => {
          if (to.isFriendOf(from) && game.hasPlayer((seat) => seat !== from && seat.isFriendOf(from) && seat.hasSkill('boss_jingfan')))
            return distance - 1
        },
      },
    },
  },
  texts: {
    boss_jiarenzidan: '佳人子丹',
    boss_chiying: '持盈',
    boss_chiying_info: '锁定技，每当己方角色受到多于1伤害时，你防止其余伤害',
    boss_jingfan: '惊帆',
    boss_jingfan_info: '锁定技，己方其他角色的进攻距离+1',
  },
}
