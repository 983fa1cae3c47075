export const lebu: CardFile = {
  kind: {
    type: 'delay',
    audio: true,
    fullskin: true,
    filterTarget: (card, player, target) => target !== player && lib.filter.judge(card, player, target),
    judge: (card) => (get.suit(card) === 'heart' ? 0 : -3),
    effect: [
      ({ player, result }) => {
        if (result.bool === false) player.skip('phaseUse')
      },
    ],
    ai: {
      basic: { order: 1, useful: 1, value: 8 },
      result: {
        target: (player, target) => {
          // The number of cards that the target will have to discard without a play phase, as a negative number.
          let loss = target.hp - target.countCards('h') - 2
          if (loss > -1) return -0.01
          if (target.hp < 3) loss--
          if (target.isTurnedOver()) loss /= 2
          return loss / Math.sqrt(Math.max(1, get.distance(player, target, 'absolute')))
        },
      },
      tag: { skip: 'phaseUse' },
    },
  },
  texts: {
    lebu: '乐不思蜀',
    lebu_info: '出牌阶段，对一名其他角色使用。其判定阶段进行判定，若结果不为红桃，其跳过出牌阶段。',
  },
}
