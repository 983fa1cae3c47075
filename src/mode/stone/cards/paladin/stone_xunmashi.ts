export const stone_xunmashi: Character = {
  entry: ['male', 'qun', 3, ['paladin_moma'], ['minskin', 'stone'], [3, 2, 'paladin']],
  skills: {
    paladin_moma: { global: 'paladin_moma2', ai: { threaten: 1.5 } },
    paladin_moma2: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      filter: (_event, player) => player.name === 'stone_xinbing' && player.hasFellowSkill('paladin_moma'),
      content: [
        ({ player, trigger }) => {
          trigger.num += player.countFellowSkill('paladin_moma')
        },
      ],
    },
  },
  texts: { stone_xunmashi: '训马师', paladin_moma: '秣马', paladin_moma_info: '友方新兵在摸牌阶段多摸一张牌', paladin_moma2: '秣马' },
}
