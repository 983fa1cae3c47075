export const diy_zhenji: Character = {
  entry: ['female', 'wei', 3, ['diy_jiaoxia', 'yiesheng']],
  skills: {
    diy_jiaoxia: {
      audio: ['jiaoxia', 2],
      trigger: { target: 'useCardToBegin' },
      frequent: true,
      filter: ({ card }) => get.color(card) === 'red',
      content: [({ player }) => player.draw()],
      ai: { effect: { target: (card) => (get.color(card) === 'red' ? [1, 1] : undefined) } },
    },
    yiesheng: {
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h', { color: 'black' }) > 0,
      filterCard: { color: 'black' },
      selectCard: [1, Infinity],
      prompt: '弃置任意张黑色手牌并摸等量的牌',
      check: (card) => 5 - get.value(card),
      content: [({ player, cards }) => player.draw(cards.length)],
      ai: { order: 1, result: { player: 1 } },
    },
  },
  texts: {
    diy_zhenji: '甄宓',
    diy_jiaoxia: '皎霞',
    diy_jiaoxia_info: '当一张红色牌即将对你生效时，你可以摸一张牌。',
    yiesheng: '回雪',
    yiesheng_info: '出牌阶段，你可以弃置任意张黑色手牌，然后摸等量的牌。',
  },
}
