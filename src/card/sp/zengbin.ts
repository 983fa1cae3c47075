export const zengbin: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: true,
    content: [
      ({ target }) => target.draw(3),
      ({ event, target }) => {
        const isNotBasic = (card: Card): boolean => get.type(card) !== 'basic'
        if (target.countCards('he', isNotBasic))
          target.chooseToDiscard('he', isNotBasic, '弃置一张非基本牌（或取消并弃置两张牌）').set('ai', (card: Card) => {
            const { player } = _status.event
            const cheapCardCount = player.countCards('h', (held) => get.value(held, player, 'raw') < 8)
            return (cheapCardCount > 1 ? 8 : 11) - get.value(card)
          })
        else event._result = { bool: false } as Result
      },
      ({ target, result }) => {
        if (!result.bool) target.chooseToDiscard(2, 'he', true).set('ai', get.disvalue2)
      },
    ],
    ai: {
      basic: { order: 7, useful: 4, value: 10 },
      result: { target: (_player, target) => (target.hasJudge('lebu') ? 0 : Math.max(1, 2 - target.countCards('h') / 10)) },
      tag: { draw: 2 },
    },
  },
  texts: {
    zengbin: '增兵减灶',
    zengbin_info: '出牌阶段，对一名角色使用。目标角色摸三张牌，然后选择一项：1.弃置一张非基本牌；2.弃置两张牌',
  },
}
