export const gjqt_xunfang: Character = {
  entry: ['female', 'shu', 3, ['manwu', 'xfanghua']],
  intro: '海上蓬莱国的公主，温婉善舞，曾与一个漂泊的灵魂结为夫妻。故国毁于天灾之后，她隐去容颜守在他的身边，直到最后也愿与他一同承担罪责。',
  skills: {
    manwu: {
      trigger: { global: 'phaseEnd' },
      logTarget: 'player',
      filter: ({ player: seat }) => seat.isIn() && seat.isMinHandcard(),
      check: (event, player) => get.attitude(player, event.player) > 0,
      content: [({ trigger }) => trigger.player.draw()],
      ai: { expose: 0.1 },
    },
    xfanghua: {
      trigger: { target: 'useCardToBegin' },
      priority: -1,
      frequent: true,
      filter: ({ card }, player) => get.color(card) === 'red' && player.isDamaged(),
      content: [({ player }) => player.recover()],
      ai: { effect: { target: (card, _player, target) => (get.color(card) === 'red' && target.isDamaged() ? [1, 1] : undefined) } },
    },
  },
  texts: {
    gjqt_xunfang: '巽芳',
    manwu: '曼舞',
    manwu_info: '一名角色的结束阶段，若其手牌数为全场最少（或之一），你可以令其摸一张牌。',
    xfanghua: '芳华',
    xfanghua_info: '当你成为红色牌的目标后，你可以回复1点体力。',
  },
}
