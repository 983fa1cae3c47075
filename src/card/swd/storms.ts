/** 惊雷闪 deals thunder damage to all other seats, and 炽羽袭 fire damage. */
import { volley } from '../standard/volley.ts'

const createStorm = (cardcolor: string, cardnature: string, useful: number | number[], tag: Record<string, number>): CardKind => ({
  ...volley,
  audio: false,
  cardcolor,
  cardnature,
  ai: {
    wuxie: volley.ai!.wuxie,
    value: 5,
    useful,
    order: 9,
    result: {
      target: (player, target, card) => {
        const { cardnature } = lib.card[card.name]
        if (target.hasSkillTag('no' + cardnature) || (cardnature === 'fire' ? player : target).hasUnknown(2)) return 0
        const held = target.countCards('h')
        return (held <= 2 && get.deathToll(player, target)) || ([-2, -1.7][held] ?? -1.5)
      },
    },
    tag: { respond: 1, damage: 1, natureDamage: 1, multitarget: 1, multineg: 1, ...tag },
  },
})

export const jingleishan: CardFile = {
  kind: createStorm('black', 'thunder', [5, 1], { respondSha: 1, thunderDamage: 1 }),
  texts: { jingleishan: '惊雷闪', jingleishan_info: '出牌阶段，对所有其他角色使用。每名目标角色须打出一张【杀】，否则受到1点雷电伤害。' },
}

export const chiyuxi: CardFile = {
  kind: createStorm('red', 'fire', 1, { respondShan: 1, fireDamage: 1 }),
  texts: { chiyuxi: '炽羽袭', chiyuxi_info: '出牌阶段，对所有其他角色使用。每名目标角色须打出一张【闪】，否则受到1点火焰伤害。' },
}
