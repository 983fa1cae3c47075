import { showdown } from '../showdown.ts'

export const shandianjian: CardFile = {
  kind: {
    ...showdown,
    cardnature: 'thunder',
    $worthPaying: 6,
    ai: { ...showdown.ai, tag: { damage: 1, thunderDamage: 1, natureDamage: 1, norepeat: 1 } },
  },
  texts: { shandianjian: '闪电箭', shandianjian_info: '目标角色展示一张手牌，然后若你弃置一张与之花色相同的手牌，你对其造成1点雷电伤害。' },
}
