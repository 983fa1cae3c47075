import { needsSlot, targetsEnemyLeader, spell } from '../../spells.ts'

export const spell_kongxinshu: CardFile = {
  kind: {
    ...spell,
    ...needsSlot,
    ...targetsEnemyLeader,
    career: 'priest',
    stoneact: 3,
    content: [
      ({ player, target }) => {
        const found = target.deckMinions().randomGet()
        if (found) player.addFellowAuto(get.minionOf(found.name))
      },
    ],
    ai: { order: 3, value: 2, useful: 2, result: { player: 1 } },
  },
  texts: { spell_kongxinshu: '控心术', spell_kongxinshu_info: '复制敌方牌库中的一名随机随从，并将它置入战场' },
}
