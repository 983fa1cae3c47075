export const boss_xuanwu: Character = {
  entry: ['male', 'shen', 4, ['boss_shenyi', 'boss_lingqu', 'boss_xuanlin2'], ['wei', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_lingqu: {
      group: 'boss_lingqu_cancel',
      intro: { content: '手牌上限+#' },
      trigger: { player: 'damageEnd' },
      forced: true,
      content: [
        ({ player }) => {
          player.draw()
          player.changeMarks('boss_lingqu')
        },
      ],
      mod: { maxHandcard: (player, limit) => limit + (player.storage.boss_lingqu ?? 0) },
      subSkill: {
        cancel: {
          trigger: { player: 'damageBegin' },
          priority: -11,
          forced: true,
          filter: ({ num }) => num > 1,
          content: [({ trigger }) => void (trigger.num = 0)],
        },
      },
    },
  },
  texts: {
    boss_xuanwu: '玄武',
    boss_lingqu: '灵躯',
    boss_lingqu_info: '锁定技，你受到伤害后，摸一张牌且手牌上限+1；防止你受到的大于1点的伤害。',
  },
}
