import { bronzeSpell } from '../tiers.ts'

export const gw_aozuzhilei: CardFile = {
  kind: {
    ...bronzeSpell,
    cardnature: 'thunder',
    filterTarget: (_card, player, target) => target.hp >= player.hp,
    content: [
      ({ target }) => target.damage('thunder'),
      ({ target }) => {
        if (target.isIn()) target.draw()
      },
    ],
    ai: { order: 1.8, value: [5, 1], useful: [4, 1], result: { target: -1 }, tag: { damage: 1, thunderDamage: 1, natureDamage: 1 } },
  },
  texts: { gw_aozuzhilei: '奥祖之雷', gw_aozuzhilei_info: '对一名体力值不小于你的角色造成1点雷电伤害，然后其摸一张牌。' },
}
