import { spell } from '../../spells.ts'

export const spell_shengerpingdeng: CardFile = {
  kind: {
    ...spell,
    stoneact: 2,
    selectTarget: -1,
    filterTarget: (_card, _player, target) => target.isMin() && target.maxHp > 1,
    content: [({ target }) => target.shrinkTo(1)],
    ai: { order: 9.1, result: { target: (_player, target) => (target.hp > 1 ? -1 : target.maxHp > 1 ? -0.1 : 0) } },
  },
  texts: { spell_shengerpingdeng: '生而平等', spell_shengerpingdeng_info: '将所有随从的体力上限减至1' },
}
