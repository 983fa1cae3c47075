import { targetsEnemyLeader, spell } from '../../spells.ts'

export const spell_xinlingshijie: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyLeader,
    career: 'priest',
    stoneact: 0,
    enable: (_card, player) => player.getEnemy().countCards('h') > 0,
    content: [({ player, target }) => player.gainNew(target.getCards('h').randomGet(), 'draw')],
    ai: { order: 9.5, value: 5, useful: 5, result: { player: 1 } },
  },
  texts: { spell_xinlingshijie: '心灵视界', spell_xinlingshijie_info: '复制敌方主将的一张随机手牌，并将它置入你的手牌' },
}
