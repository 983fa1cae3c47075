export const luxun: Character = {
  entry: ['male', 'wu', 3, ['qianxun', 'lianying']],
  intro:
    '字伯言，吴郡吴县人，江东大族出身，孙策之婿。初镇陆口时以谦辞麻痹关羽，助吕蒙夺取荆州。公元222年夷陵之战，坚守半年后火烧连营，大破刘备。后官至丞相，因太子之争忧愤而死。',
  skills: {
    qianxun: {
      mod: {
        targetEnabled: (card) => {
          if (card.name === 'shunshou' || card.name === 'lebu') return false
        },
      },
    },
    lianying: {
      audio: 2,
      trigger: { player: 'loseEnd' },
      frequent: true,
      filter: ({ cards }, player) => !player.countCards('h') && cards.some((card) => card.original === 'h'),
      content: [({ player }) => player.draw()],
      ai: {
        threaten: 0.8,
        noh: true,
        skillTagFilter: (player) => player.countCards('h') === 1,
        effect: {
          target: (card) => {
            if (card.name === 'guohe' || card.name === 'liuxinghuoyu') return 0.5
          },
        },
      },
    },
  },
  texts: {
    luxun: '陆逊',
    qianxun: '谦逊',
    qianxun_info: '锁定技，你不能成为【顺手牵羊】和【乐不思蜀】的目标。',
    lianying: '连营',
    lianying_info: '当你失去最后的手牌后，你可以摸一张牌。',
  },
}
