import { targetsMinion, removalResult, spell } from '../../spells.ts'

export const spell_fugen: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'druid',
    stoneact: 2,
    content: [({ target }) => target.die(), ({ player }) => player.getEnemy().gainNew(get.stonecard!(2).randomGet(), 'draw')],
    ai: { order: 8.8, value: 5, useful: 5, result: removalResult },
  },
  texts: { spell_fugen: '腐根', spell_fugen_info: '令一名随从死亡，然后敌方主将获得一张随机随从牌' },
}
