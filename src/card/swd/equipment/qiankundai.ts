import { createTreasure } from './gear.ts'

export const qiankundai: CardFile = {
  kind: {
    ...createTreasure(['qiankundai'], 1),
    onLose: [({ player }) => player.draw()],
    // The AI equips the card, but then prefers to replace it, because losing it draws a card.
    ai: { order: 9.5, equipValue: (_card, player) => (player.countCards('h', 'qiankundai') ? 6 : 1) },
  },
  skills: { qiankundai: { mod: { maxHandcard: (_player, limit) => limit + 1 } } },
  texts: { qiankundai: '乾坤袋', qiankundai_info: '你的手牌上限+1；当你失去装备区里的此牌时，你摸一张牌。' },
}
