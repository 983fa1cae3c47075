export const boss_mo: Character = {
  entry: ['female', 'shen', 5, ['boss_guimei', 'enyuan', 'boss_beiming', 'boss_bianshen2'], ['shu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_beiming: {
      trigger: { player: 'dieBegin' },
      forced: true,
      logTarget: 'source',
      filter: ({ source }) => source?.isIn(),
      content: [
        ({ trigger: { source } }) => {
          if (source.countCards('h')) source.discard(source.getCards('h'))
        },
      ],
      ai: { threaten: 0.7 },
    },
  },
  texts: { boss_mo: '魅', boss_beiming: '悲鸣', boss_beiming_info: '锁定技，你死亡时，杀死你的角色弃置所有手牌。' },
}
