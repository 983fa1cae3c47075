/** The target discards a black hand card or loses a hit point. */
export const dart: CardKind = {
  fullskin: true,
  enable: true,
  content: [
    ({ event, target }) => {
      if (!target.countCards('h', { color: 'black' })) event._result = { bool: false } as Result
      else target.chooseToDiscard({ color: 'black' }, '弃置一张黑色手牌或受流失一点体力').set('ai', (card) => 8 - get.value(card))
    },
    ({ target, result }) => {
      if (!result.bool) target.loseHp()
    },
  ],
  ai: { order: 9, value: 3, useful: 1, result: { target: -2 }, tag: { discard: 1, loseHp: 1 } },
}
