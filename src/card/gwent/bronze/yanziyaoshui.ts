import { bronzeSpell } from '../tiers.ts'

export const gw_yanziyaoshui: CardFile = {
  kind: {
    ...bronzeSpell,
    filterTarget: true,
    content: [({ target }) => target.draw(target.isMinHandcard() ? 2 : 1)],
    ai: { order: 6, value: [6, 1], useful: [4, 1], result: { target: (_player, target) => (target.isMinHandcard() ? 2 : 1) } },
  },
  texts: { gw_yanziyaoshui: '燕子药水', gw_yanziyaoshui_info: '令一名角色摸一张牌，若其手牌数为全场最少或之一，改为摸两张。' },
}
