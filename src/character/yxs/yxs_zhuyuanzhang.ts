export const yxs_zhuyuanzhang: Character = {
  entry: ['male', 'wu', 4, ['qiangyun']],
  intro:
    '字国瑞，濠州钟离人。幼年贫苦，放过牛，也做过游方僧，后来投身红巾军，先后消灭陈友谅、张士诚。公元1368年在应天称帝，建立明朝，年号洪武。在位期间休养民力、严惩贪官，又废除丞相，大肆诛戮功臣。',
  skills: {
    qiangyun: {
      trigger: { player: 'loseEnd' },
      frequent: true,
      filter: ({ cards }, player) => !player.countCards('h') && cards.some(({ original }) => original === 'h'),
      content: [({ player }) => player.draw(2)],
      ai: { effect: { target: (card) => (['guohe', 'liuxinghuoyu'].includes(card.name) ? 0.5 : undefined) } },
    },
  },
  texts: {
    yxs_zhuyuanzhang: '朱元璋',
    qiangyun: '强运',
    qiangyun_info: '当你失去最后的手牌后，你可以摸两张牌。',
  },
}
