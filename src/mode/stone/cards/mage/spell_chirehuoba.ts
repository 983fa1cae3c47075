import { spell } from '../../spells.ts'

export const spell_chirehuoba: CardFile = {
  kind: {
    ...spell,
    career: 'mage',
    stoneact: 2,
    stonehidden: true,
    filterTarget: true,
    content: [({ target }) => target.damage(2, 'fire')],
    ai: { order: 7, value: 6, useful: 6, result: { target: -2 }, tag: { damage: 2, natureDamage: 2, fireDamage: 2 } },
  },
  texts: { spell_chirehuoba: '炽热火把', spell_chirehuoba_info: '造成两点火焰伤害' },
}
