import { mechanismCard } from '../mechanism.ts'

export const mianlijinzhen: CardFile = {
  kind: {
    ...mechanismCard,
    wuxieable: false,
    filterTarget: (_card, player, target) => target.hp >= player.hp,
    content: [({ target }) => target.draw(), ({ target }) => target.loseHp()],
    ai: { order: 2, value: [5, 1], useful: [4, 1], result: { target: -1.5 } },
  },
  texts: { mianlijinzhen: '棉里针', mianlijinzhen_info: '出牌阶段，对一名体力值不小于你的角色使用。其摸一张牌，然后失去1点体力。' },
}
