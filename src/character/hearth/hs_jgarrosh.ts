export const hs_jgarrosh: Character = {
  entry: ['male', 'shu', 4, ['zhanhou', 'qiangxi']],
  intro: '英雄之子，好战的大酋长。他只相信斧头和铠甲，这份骄傲成就了他，也毁掉了他。',
  skills: {
    zhanhou: {
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('he', { subtype: 'equip2' }) > 0,
      position: 'he',
      filterCard: { subtype: 'equip2' },
      check: (card) => 7 - get.value(card),
      content: [({ player }) => player.changeHujia()],
      ai: { order: 9.5, result: { player: 1 } },
    },
  },
  texts: {
    hs_jgarrosh: '加尔鲁什',
    zhanhou: '战吼',
    zhanhou_info: '出牌阶段，你可以弃置一张防具牌，获得1点护甲。',
  },
}
