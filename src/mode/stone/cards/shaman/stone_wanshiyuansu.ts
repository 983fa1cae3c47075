export const stone_wanshiyuansu: Character = {
  entry: ['male', 'qun', 3, ['shaman_zoushi'], ['minskin', 'stone'], [3, 1, 'shaman']],
  skills: {
    shaman_zoushi: {
      unique: true,
      trigger: { global: 'useCardAfter' },
      direct: true,
      filter: (event, player) => event.player === player.getLeader() && get.type(event.card) === 'stonecharacter',
      content: [
        ({ event, player }) => {
          // Ignore the first card: it has summoned this minion.
          if (!player.storage.shaman_zoushi) {
            player.storage.shaman_zoushi = true
            return
          }
          player.logSkill(event.name)
          player.strike(player.getSide(true).randomGet())
        },
      ],
      ai: { threaten: 1.3 },
    },
  },
  texts: {
    stone_wanshiyuansu: '顽石元素',
    shaman_zoushi: '走石',
    shaman_zoushi_info: '每当己方主将再使用一张随从牌，你对一名随机敌方角色造成一点伤害',
  },
}
