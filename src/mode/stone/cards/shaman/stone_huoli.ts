export const stone_huoli: Character = {
  entry: ['male', 'wei', 3, ['shaman_tuteng', 'shaman_huoli'], ['minskin', 'stone'], [2, 0, 'shaman']],
  skills: {
    shaman_huoli: {
      unique: true,
      trigger: { global: 'phaseUseBegin' },
      forced: true,
      logTarget: 'player',
      filter: (event, player) => event.player === player.getLeader(),
      content: [({ trigger }) => trigger.player.gainAct(1)],
      ai: { threaten: 1.5 },
    },
  },
  texts: { stone_huoli: '活力图腾', shaman_huoli: '活力', shaman_huoli_info: '己方主将的出牌阶段开始时，其获得一点行动值' },
}
