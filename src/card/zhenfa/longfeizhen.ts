export const longfeizhen: CardFile = {
  kind: {
    type: 'zhenfa',
    mode: ['guozhan'],
    chongzhu: true,
    enable: (_card, player) => player.next.siege!(player),
    selectTarget: -1,
    filterTarget: (_card, player, target) =>
      [player.next, player.previous].includes(target) && target.countDiscardableCards(player, 'he') > 0,
    content: [
      ({ player, target }) => player.discardPlayerCard(target, 'he', true),
      ({ player, target, targets }) => {
        if (target === targets.at(-1)) player.draw()
      },
    ],
    ai: { order: 10, result: { target: -1, player: 1 } },
  },
  texts: { longfeizhen: '龙飞阵' },
}
