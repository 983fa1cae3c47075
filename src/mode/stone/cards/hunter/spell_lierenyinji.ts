import { spell } from '../../spells.ts'

export const spell_lierenyinji: CardFile = {
  kind: {
    ...spell,
    career: 'hunter',
    stoneact: 0,
    filterTarget: (_card, _player, target) => target.isMin() && target.maxHp > 1,
    content: [({ target }) => target.shrinkTo(1)],
    ai: { order: 7, value: 5, useful: 5, result: { target: (_player, target) => 1 - target.hp } },
  },
  texts: { spell_lierenyinji: '猎人印记', spell_lierenyinji_info: '将一名随从的体力上限减至1' },
}
