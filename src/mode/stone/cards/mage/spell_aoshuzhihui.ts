import { targetsCaster, spell } from '../../spells.ts'

export const spell_aoshuzhihui: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'mage',
    stoneact: 1,
    content: [({ player }) => player.drawDeck(2)],
    ai: { order: 0.5, result: { player: 1 } },
  },
  texts: { spell_aoshuzhihui: '奥术智慧', spell_aoshuzhihui_info: '从牌库中获得两张牌' },
}
