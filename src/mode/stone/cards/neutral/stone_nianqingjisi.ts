export const stone_nianqingjisi: Character = {
  entry: ['female', 'wei', 2, ['stone_zhufu'], ['minskin', 'stone'], [2, 1]],
  skills: {
    stone_zhufu: {
      unique: true,
      trigger: { global: 'phaseEnd' },
      forced: true,
      filter: (event, player) => event.player === player.getLeader() && player.getMates().some((seat) => seat.isDamaged()),
      content: [
        ({ player }) => {
          const patient = player
            .getMates()
            .filter((seat) => seat.isDamaged())
            .randomGet()
          player.line(patient, 'green')
          patient.recover()
          game.delay()
        },
      ],
    },
  },
  texts: {
    stone_nianqingjisi: '年轻祭司',
    stone_zhufu: '祝福',
    stone_zhufu_info: '己方主将的结束阶段，一名随机的已受伤的其他友方随从回复一点体力',
  },
}
