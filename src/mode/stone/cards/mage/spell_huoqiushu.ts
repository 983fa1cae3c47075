import { spell } from '../../spells.ts'

export const spell_huoqiushu: CardFile = {
  kind: {
    ...spell,
    career: 'mage',
    stoneact: 4,
    filterTarget: true,
    content: [({ target }) => target.damage(target.isMin() ? 3 : Math.min(3, target.hp), 'fire')],
    ai: { order: 8, value: 5, useful: 5, result: { target: -2 }, tag: { damage: 2, natureDamage: 2, fireDamage: 2 } },
  },
  texts: { spell_huoqiushu: '火球术', spell_huoqiushu_info: '造成三点火焰伤害（对主将的伤害不超过其当前体力值）' },
}
