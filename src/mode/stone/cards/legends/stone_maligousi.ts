export const stone_maligousi: Character = {
  entry: ['male', 'qun', 4, ['stone_mowang'], ['minskin', 'stone', 'stonehidden', 'stonelegend'], [6, 2]],
  skills: {
    stone_mowang: {
      trigger: { global: 'damageBegin' },
      forced: true,
      filter: (event, player) =>
        event.source !== player &&
        event.source?.side === player.side &&
        event.card &&
        get.type(event.card) === 'stonecard' &&
        event.notLink(),
      content: [
        ({ trigger }) => {
          trigger.num += trigger.player.isMin() ? 4 : 2
        },
      ],
      ai: { threaten: 1.6 },
    },
  },
  texts: { stone_maligousi: '玛里苟斯', stone_mowang: '魔网', stone_mowang_info: '己方法术牌对主将的伤害+2，对随从的伤害+4' },
}
