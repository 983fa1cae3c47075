export const stone_tuteng4: Character = {
  entry: ['none', 'qun', 2, ['shaman_tuteng', 'shaman_zhiliao'], ['minskin', 'stone', 'stonehidden'], [2, 0]],
  skills: {
    shaman_zhiliao: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.getFellow().some((seat) => seat.isDamaged()),
      content: [
        ({ player }) => {
          player.oneByOne(player.getFellow(), (seat) => seat.isDamaged() && seat.recover())
          game.delay()
        },
      ],
      ai: { threaten: 2 },
    },
  },
  texts: { stone_tuteng4: '治疗图腾', shaman_zhiliao: '治疗', shaman_zhiliao_info: '结束阶段，所有友方随从回复一点体力' },
}
