import { targetsCaster, spell } from '../../spells.ts'

export const spell_zhandounuhuo: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'warrior',
    stoneact: 1,
    enable: (_card, player) => player.getWounded().length,
    content: [({ player }) => player.drawDeck(player.getWounded().length)],
    ai: { order: 0.5, result: { player: 1 } },
  },
  texts: { spell_zhandounuhuo: '战斗怒火', spell_zhandounuhuo_info: '从牌库中获得X张牌，X为已受伤的友方角色数' },
}
