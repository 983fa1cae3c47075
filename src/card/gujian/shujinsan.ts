export const shujinsan: CardFile = {
  kind: {
    type: 'basic',
    fullskin: true,
    enable: true,
    filterTarget: (_card, _player, target) => target.countCards('he') > 0,
    content: [
      ({ target }) =>
        target
          .chooseToDiscard('he', [1, Infinity], '弃置任意张牌并摸等量的牌')
          .set('ai', (card) => 6 - get.value(card))
          .orEnd(),
      ({ target, result }) => target.draw(result.cards.length),
    ],
    ai: {
      order: 1.5,
      value: [4, 1],
      result: {
        target: (player, target) => {
          const spare = player.needsToDiscard() > 0
          if (target === player) return Math.max(Number(spare), player.countCards('he', (card) => get.value(card) < 6) - 1)
          const held = target.countCards('he')
          return spare || held > 3 ? held / 2 : 0
        },
      },
      tag: { norepeat: 1 },
    },
  },
  texts: { shujinsan: '舒筋散', shujinsan_info: '出牌阶段，对一名角色使用。其可以弃置任意张牌，然后摸等量的牌。' },
}
