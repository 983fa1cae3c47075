export const stone_kuangzhanshi: Character = {
  entry: ['male', 'qun', 2, ['warrior_baoluan'], ['minskin', 'stone'], [3, 1, 'warrior']],
  skills: {
    warrior_baoluan: {
      trigger: { global: 'damageEnd' },
      forced: true,
      filter: (event) => event.player.isMin(),
      content: [({ player }) => player.draw()],
      ai: { threaten: 1.6 },
    },
  },
  texts: { stone_kuangzhanshi: '狂战士', warrior_baoluan: '暴乱', warrior_baoluan_info: '每当一名随从受到伤害，你摸一张牌' },
}
