import { targetsEnemyMinion, spell } from '../../spells.ts'

export const spell_daoshan: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyMinion,
    career: 'rogue',
    stoneact: 3,
    selectTarget: -1,
    content: [({ target }) => target.damage()],
    contentAfter: [({ player }) => player.drawDeck()],
    ai: { order: 8, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1, multitarget: 1, multineg: 1 } },
  },
  texts: { spell_daoshan: '刀扇', spell_daoshan_info: '对所有敌方随从造成一点伤害，从牌库中获得一张牌' },
}
