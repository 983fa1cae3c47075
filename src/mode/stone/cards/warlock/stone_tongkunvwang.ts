export const stone_tongkunvwang: Character = {
  entry: ['male', 'qun', 2, ['warlock_tongku'], ['minskin', 'stone'], [2, 1, 'warlock']],
  skills: {
    warlock_tongku: {
      unique: true,
      trigger: { source: 'damageEnd' },
      forced: true,
      logTarget: (_event, player) => player.getLeader(),
      filter: (_event, player) => player.getLeader().isDamaged(),
      content: [({ player }) => player.getLeader().recover()],
      ai: { threaten: 1.3 },
    },
  },
  texts: { stone_tongkunvwang: '痛苦女王', warlock_tongku: '痛苦', warlock_tongku_info: '每当你造成伤害，己方主将回复一点体力' },
}
