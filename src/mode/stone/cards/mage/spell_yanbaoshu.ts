import { spell } from '../../spells.ts'

export const spell_yanbaoshu: CardFile = {
  kind: {
    ...spell,
    career: 'mage',
    stoneact: 6,
    filterTarget: true,
    content: [({ target }) => target.damage(target.isMin() ? 4 : Math.min(4, target.hp), 'fire')],
    ai: { order: 8, value: 4, useful: 4, result: { target: -2 }, tag: { damage: 2, natureDamage: 2, fireDamage: 2 } },
  },
  texts: { spell_yanbaoshu: '炎爆术', spell_yanbaoshu_info: '造成四点火焰伤害（对主将的伤害不超过其当前体力值）' },
}
