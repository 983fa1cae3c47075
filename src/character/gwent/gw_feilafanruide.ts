export const gw_feilafanruide: Character = {
  entry: ['male', 'wei', 3, ['yinzhang']],
  skills: {
    yinzhang: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he') > 0,
      filterCard: true,
      position: 'he',
      check: (card) => 8 - get.value(card),
      content: [
        ({ player }) =>
          player.chooseNewCard(get.typeCard('spell_silver').randomGets(3), { prompt: '选择一张加入你的手牌', forced: true, ai: () => 1 }),
      ],
      ai: { order: 8, threaten: 1.3, result: { player: 1 } },
    },
  },
  texts: {
    gw_feilafanruide: '菲拉凡德苪',
    yinzhang: '银杖',
    yinzhang_info: '出牌阶段限一次，你可以弃置一张牌，从三张随机银卡法术中选择一张获得。',
  },
}
