export const qijia: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: (_card, _player, target) => target.countCards('e') > (target.getEquip(5) ? 1 : 0),
    content: [
      ({ event, target }) => {
        const slots = [
          ['equip1', 'equip4'],
          ['equip2', 'equip3'],
        ]
        const groups = slots
          .map((subtype) => target.getCards('he', { subtype }).filter((card) => lib.filter.cardDiscardable(card, target)))
          .filter((cards) => cards.length)
        event.$groups = groups
        if (groups.length < 2) {
          event._result = { index: 0 } as Result
          return
        }
        const [attack, defence] = groups
        const texts = groups.map((cards) => '弃置' + get.translation(cards))
        const prefersSecond = attack.length > defence.length || (target.hp >= 3 && Math.random() < 0.3)
        target.chooseControl(Number(prefersSecond)).set('choiceList', texts).set('prompt', '弃甲曳兵')
      },
      ({ event, target, result }) => {
        const cards = event.$groups[result.index]
        if (cards) target.discard(cards)
      },
    ],
    ai: {
      basic: { order: 9.01, useful: 1, value: 5 },
      result: {
        target: (_player, target) => {
          const sumEquipValues = (...slots: number[]): number =>
            slots.reduce((sum, slot) => {
              const card = target.getEquip(slot)
              return sum + (card && lib.filter.cardDiscardable(card, target) ? get.equipValue(card, target) : 0)
            }, 0)
          const attack = sumEquipValues(1, 4)
          const defence = sumEquipValues(2, 3)
          const loss = attack && defence ? Math.min(attack, defence) : attack || defence
          return loss > 0 ? -0.8 - loss / 10 : 0
        },
      },
      tag: { loseCard: 1, discard: 1 },
    },
  },
  texts: {
    qijia: '弃甲曳兵',
    qijia_info:
      '出牌阶段，对一名装备区里有牌的其他角色使用。该角色选择一项：1.弃置手牌区和装备区里所有的武器和-1坐骑；2.弃置手牌区和装备区里所有的防具和+1坐骑。',
  },
}
