import { silverSpell } from '../tiers.ts'

export const gw_zhuoshao: CardFile = {
  kind: {
    ...silverSpell,
    vanish: true,
    cardnature: 'fire',
    selectTarget: [1, Infinity],
    filterTarget: (_card, _player, target) => target.isMaxHp(),
    content: [({ target }) => target.damage('fire')],
    ai: { order: 8.5, value: 7.5, useful: [4, 1], result: { target: -1 }, tag: { damage: 1, fireDamage: 1, natureDamage: 1 } },
  },
  texts: { gw_zhuoshao: '灼烧', gw_zhuoshao_info: '对任意名体力值为全场最多的角色使用。对其各造成1点火焰伤害。' },
}
