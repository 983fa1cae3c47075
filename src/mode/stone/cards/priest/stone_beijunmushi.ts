export const stone_beijunmushi: Character = {
  entry: ['male', 'qun', 2, ['priest_shengliao'], ['minskin', 'stone'], [1, 1, 'priest']],
  skills: {
    priest_shengliao: {
      unique: true,
      trigger: { global: 'recoverEnd' },
      forced: true,
      filter: (event) => event.player.isMin(),
      content: [({ player }) => player.getLeader().drawDeck()],
    },
  },
  texts: {
    stone_beijunmushi: '北郡牧师',
    priest_shengliao: '圣疗',
    priest_shengliao_info: '每当一名随从回复体力，己方主将从牌库中获得一张牌',
  },
}
