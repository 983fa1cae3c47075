export const yxs_goujian: Character = {
  entry: ['male', 'wu', 3, ['keji', 'tuqiang']],
  intro:
    '春秋末年的越国君主。在夫椒被吴王夫差打败，退守会稽，屈身入吴为奴。回国后卧薪尝胆，任用范蠡、文种，十年生聚，十年教训，终于一举灭吴，又北上会盟诸侯，成为春秋时代的最后一位霸主。',
  skills: {
    tuqiang: {
      trigger: { player: 'respond' },
      frequent: true,
      filter: ({ card }) => card?.name === 'shan',
      content: [({ player }) => player.draw()],
      ai: { mingzhi: false, effect: { target: (card) => (get.tag(card, 'respondShan') ? 0.8 : undefined) } },
    },
  },
  texts: {
    yxs_goujian: '勾践',
    tuqiang: '图强',
    tuqiang_info: '当你打出【闪】时，你可以摸一张牌。',
  },
}
