export const sp_zhaoyun: Character = {
  entry: ['male', 'qun', 3, ['longdan', 'chongzhen']],
  skills: {
    chongzhen: {
      group: ['chongzhen1', 'chongzhen2'],
      ai: {
        combo: 'longdan',
        mingzhi: false,
        effect: {
          target: (card, player, target, current) => {
            if (current > 0 || get.attitude(target, player) > 0 || !(get.tag(card, 'respondShan') || get.tag(card, 'respondSha'))) return
            return [1.6, 1.2, [0.8, 0.2, 0, -0.2]][target.countCards('h')] ?? [0.4, 0.7, 0, -0.7]
          },
        },
      },
    },
    chongzhen1: {
      audio: 2,
      trigger: { player: 'shaBefore' },
      filter: ({ skill, target }) => (skill === 'longdan_sha' || skill === 'fanghun_sha') && target.countCards('h') > 0,
      logTarget: 'target',
      content: [({ player, trigger: { target } }) => target.give(target.getCards('h').randomGets(1), player)],
    },
    chongzhen2: {
      audio: 2,
      trigger: { player: 'respond' },
      filter: ({ skill = '', source }, player) =>
        ['longdan_sha', 'longdan_shan', 'fanghun_sha', 'fanghun_shan'].includes(skill) && source !== player && source?.countCards('h') > 0,
      logTarget: 'source',
      content: [({ player, trigger: { source } }) => source.give(source.getCards('h').randomGets(1), player)],
    },
  },
  texts: {
    sp_zhaoyun: 'sp赵云',
    chongzhen: '冲阵',
    chongzhen_info: '当你发动“龙胆”使用或打出牌时，你可以随机获得对方的一张手牌。',
    chongzhen1: '冲阵',
    chongzhen2: '冲阵',
  },
}
