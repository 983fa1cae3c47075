import { targetsEnemyLeader, spell } from '../../spells.ts'

export const spell_piaoqie: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyLeader,
    career: 'rogue',
    stoneact: 1,
    content: [({ player, target }) => player.gainNew(target.deckCards?.randomGets(2), 'draw')],
    ai: { order: 0.5, result: { player: 1 } },
  },
  texts: { spell_piaoqie: '剽窃', spell_piaoqie_info: '复制敌方牌库中的两张随机牌，并将它们置入你的手牌' },
}
