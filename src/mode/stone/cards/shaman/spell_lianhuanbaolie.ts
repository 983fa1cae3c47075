import { spell } from '../../spells.ts'

export const spell_lianhuanbaolie: CardFile = {
  kind: {
    ...spell,
    career: 'shaman',
    stoneact: 1,
    filterTarget: true,
    content: [({ target }) => target.damage(get.rand(1, 2), 'thunder')],
    ai: { order: 8, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1, natureDamage: 1, thunderDamage: 1 } },
  },
  texts: { spell_lianhuanbaolie: '连环爆裂', spell_lianhuanbaolie_info: '造成一至两点雷电伤害' },
}
