export const shijieshu: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: (_card, _player, target) => !target.isMin(),
    content: [
      ({ target }) => {
        const first = get.cardPile((card) => get.type(card) === 'equip')
        const second = get.cardPile((card) => get.type(card) === 'equip' && get.subtype(card) !== get.subtype(first))
        for (const card of [first, second]) {
          if (!card) continue
          ui.special.append(card.fix())
          target.equip(card, true).delay = true
        }
        ui.updatePile()
      },
      ({ target }) => {
        if (target.countCards('he')) target.chooseToDiscard('he', true)
      },
    ],
    ai: {
      order: 9,
      value: 6,
      useful: 2,
      result: { target: (_player, target) => Math.max(0, 2 - target.countCards('e')) },
      tag: { norepeat: 1 },
    },
  },
  texts: {
    shijieshu: '视界术',
    shijieshu_info: '出牌阶段，对一名角色使用。其随机装备牌堆或弃牌堆中两张类别不同的装备牌，然后弃置一张牌。',
  },
}
