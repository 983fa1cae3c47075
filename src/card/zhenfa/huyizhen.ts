export const huyizhen: CardFile = {
  kind: {
    type: 'zhenfa',
    mode: ['guozhan'],
    chongzhu: true,
    enable: (_card, player) => player.siege!(player.next) || player.siege!(player.previous),
    selectTarget: -1,
    filterTarget: (_card, player, target) => player.siege!(target),
    content: [
      ({ player, target }) => lib.card.huyizhen.$offerAttack(player, target),
      ({ player, target, result }) => {
        if (result.bool) player.useCard({ name: 'sha' }, result.cards, target, false)
      },
      ({ event, player, target }) => {
        event.$other = target === player.next ? target.next : player.previous.previous
        lib.card.huyizhen.$offerAttack(event.$other, target)
      },
      ({ event, target, result }) => {
        if (result.bool) event.$other.useCard({ name: 'sha' }, result.cards, target, false)
      },
    ],
    $offerAttack: (besieger: Player, target: Player): void => {
      besieger
        .chooseCard('he', `将一张非基本牌当作杀对${get.translation(target)}使用`, (card: Card) => get.type(card) !== 'basic')
        .set('target', target)
        .set('ai', (card: Card) => {
          const { player, target } = _status.event
          return get.effect(target, { name: 'sha' }, player, player) > 0 ? 6 - get.value(card) : 0
        })
    },
    ai: { order: 7, result: { target: -2 } },
  },
  texts: { huyizhen: '虎翼阵' },
}
