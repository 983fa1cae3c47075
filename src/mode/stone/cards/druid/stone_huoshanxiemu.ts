export const stone_huoshanxiemu: Character = {
  entry: ['male', 'wei', 3, ['druid_juhuo', 'chaofeng'], ['minskin', 'stone'], [5, 6, 'druid']],
  skills: {
    druid_juhuo: {
      unique: true,
      trigger: { global: 'dieAfter' },
      logTarget: (_event, player) => player.getLeader(),
      filter: (event, player) => event.player.isMin() && _status.currentPhase === player.getLeader(),
      content: [({ player }) => player.getLeader().gainAct(1)],
    },
  },
  texts: {
    stone_huoshanxiemu: '火山邪木',
    druid_juhuo: '举火',
    druid_juhuo_info: '己方主将的回合内，每当一名随从死亡，你可以令己方主将获得一点行动值',
  },
}
