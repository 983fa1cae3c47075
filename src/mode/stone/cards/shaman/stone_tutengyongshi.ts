export const stone_tutengyongshi: Character = {
  entry: ['male', 'wei', 4, ['shaman_jili'], ['minskin', 'stone'], [4, 2, 'shaman']],
  skills: {
    shaman_jili: {
      trigger: { global: 'phaseEnd' },
      forced: true,
      filter: (event, player) => event.player === player.getLeader() && player.hasFellowSkill('shaman_tuteng'),
      content: [({ player }) => game.asyncDraw(player.getFellow().filter((seat) => seat.hasSkill('shaman_tuteng')))],
    },
  },
  texts: { stone_tutengyongshi: '图腾勇士', shaman_jili: '激励', shaman_jili_info: '己方主将的结束阶段，所有友方图腾摸一张牌' },
}
