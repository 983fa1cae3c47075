export const stone_fatiaozhuru: Character = {
  entry: ['female', 'qun', 1, ['stone_fatiaozhuru1'], ['minskin', 'stone'], [1, 2]],
  skills: {
    stone_fatiaozhuru1: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => !player.countCards('h'),
      content: [({ player }) => player.draw(2)],
    },
  },
  texts: { stone_fatiaozhuru: '发条侏儒', stone_fatiaozhuru1: '发条', stone_fatiaozhuru1_info: '结束阶段，若你没有手牌，你可以摸两张牌' },
}
