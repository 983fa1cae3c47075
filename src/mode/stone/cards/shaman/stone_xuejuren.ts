export const stone_xuejuren: Character = {
  entry: ['male', 'wei', 2, ['shaman_xueju'], ['minskin', 'stone'], [1, 1, 'shaman']],
  skills: {
    shaman_xueju: {
      unique: true,
      trigger: { global: 'useCard' },
      forced: true,
      filter: (event, player) => event.player === player.getLeader() && get.type(event.card) === 'stonecharacter',
      content: [({ player }) => player.draw()],
    },
  },
  texts: { stone_xuejuren: '穴居人', shaman_xueju: '穴居', shaman_xueju_info: '每当己方主将使用一张随从牌，你摸一张牌' },
}
