export const stone_fennuxiaoji: Character = {
  entry: ['male', 'qun', 1, ['stone_fennuxiaoji1'], ['minskin', 'stone'], [1, 2]],
  skills: {
    stone_fennuxiaoji1: {
      trigger: { player: 'phaseBegin' },
      filter: (_event, player) => !player.countCards('h'),
      content: [({ player }) => player.draw(2)],
    },
  },
  texts: { stone_fennuxiaoji: '愤怒小鸡', stone_fennuxiaoji1: '暴怒', stone_fennuxiaoji1_info: '准备阶段，若你没有手牌，你可以摸两张牌' },
}
