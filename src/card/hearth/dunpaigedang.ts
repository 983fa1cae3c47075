import { selfTargetCard } from '../self.ts'

export const dunpaigedang: CardFile = {
  kind: {
    ...selfTargetCard,
    type: 'trick',
    fullskin: true,
    toself: true,
    content: [
      ({ target }) => {
        target.changeHujia()
        target.draw()
      },
      ({ target }) => {
        if (target.countCards('he')) target.chooseToDiscard('he', true)
      },
    ],
    ai: { order: 8.5, value: 7, useful: 3, result: { target: 1 } },
  },
  texts: { dunpaigedang: '盾牌格挡', dunpaigedang_info: '出牌阶段，对自己使用。获得1点护甲，摸一张牌，然后弃置一张牌。' },
}
