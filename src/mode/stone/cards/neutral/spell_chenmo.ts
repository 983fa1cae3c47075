import { spell } from '../../spells.ts'

export const spell_chenmo: CardFile = {
  kind: {
    ...spell,
    stoneact: 2,
    filterTarget: (_card, _player, target) => target.isMin() && (target.maxHp > 1 || target.countCards('he') > 0),
    content: [
      ({ target }) => {
        target.discardAll()
        target.shrinkTo(2)
      },
    ],
    ai: { order: 7, result: { target: (_player, target) => Math.min(0, 2 - target.hp) - target.countCards('h') / 2 } },
  },
  texts: { spell_chenmo: '沉默', spell_chenmo_info: '弃置一名随从的所有牌，并令其体力上限减至2' },
}
