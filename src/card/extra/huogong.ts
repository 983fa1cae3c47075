import { showdown } from '../showdown.ts'

export const huogong: CardFile = {
  kind: {
    ...showdown,
    audio: true,
    cardnature: 'fire',
    $worthPaying: 7,
    ai: {
      ...showdown.ai,
      wuxie: (_target, _card, player, viewer, state) => {
        if (get.attitude(viewer, player) >= 0 && state > 0) return 0
      },
      tag: { damage: 1, fireDamage: 1, natureDamage: 1, norepeat: 1 },
    },
  },
  skills: {
    /** Tells the AI that 火攻 has already failed on the seat this turn. */
    huogong2: {},
  },
  texts: {
    huogong: '火攻',
    huogong_bg: '攻',
    huogong_info: '目标角色展示一张手牌，然后若你能弃掉一张与所展示牌相同花色的手牌，则火攻对该角色造成1点火焰伤害。',
  },
}
