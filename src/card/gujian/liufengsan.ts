export const liufengsan: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: true,
    content: [({ target }) => target.gainNew(['shan', 'shan'])],
    ai: {
      order: 4.5,
      value: [5, 1],
      result: {
        target: (player, target) => {
          if (target !== player) return [2, 1.5, 1][target.countCards('h')] ?? 0.5
          return target.hasShan() ? ([1.5, 1][target.needsToDiscard(2)] ?? 0.5) : 2
        },
      },
      tag: { gain: 1, norepeat: 1 },
    },
  },
  texts: { liufengsan: '流风散', liufengsan_info: '出牌阶段，对一名角色使用。其获得两张【闪】。' },
}
