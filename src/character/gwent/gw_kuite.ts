export const gw_kuite: Character = {
  entry: ['male', 'qun', 4, ['gwxuezhan']],
  skills: {
    gwxuezhan: {
      trigger: { player: 'phaseBegin' },
      frequent: true,
      filter: (_event, player) => lib.card.gw_shizizhaohuan && player.isMinHandcard(),
      content: [({ player }) => player.gainNew('gw_shizizhaohuan')],
    },
  },
  texts: {
    gw_kuite: '奎特',
    gwxuezhan: '血战',
    gwxuezhan_info: '准备阶段，若你的手牌数为全场最少（或之一），你可以获得一张【十字召唤】。',
  },
}
