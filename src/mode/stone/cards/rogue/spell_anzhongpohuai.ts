import { targetsEnemyLeader, spell } from '../../spells.ts'

export const spell_anzhongpohuai: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyLeader,
    career: 'rogue',
    stoneact: 3,
    content: [({ player, target }) => target.getFellow().randomGet()?.die({ source: player }), ({ target }) => target.randomDiscard('e')],
    ai: { order: 7, value: 5, useful: 5, result: { target: (_player, target) => (target.hasFellow() ? -1 : 0) } },
  },
  texts: { spell_anzhongpohuai: '暗中破坏', spell_anzhongpohuai_info: '杀死一名随机敌方随从，并随机弃置敌方主将装备区内的一张牌' },
}
