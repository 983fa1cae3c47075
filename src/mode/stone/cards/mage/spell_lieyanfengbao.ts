import { targetsEnemyMinion, spell } from '../../spells.ts'

export const spell_lieyanfengbao: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyMinion,
    career: 'mage',
    stoneact: 5,
    selectTarget: -1,
    content: [({ target }) => target.damage(2)],
    ai: { order: 9, value: 5, useful: 5, result: { target: -2 }, tag: { damage: 2, multitarget: 1, multineg: 1 } },
  },
  texts: { spell_lieyanfengbao: '烈焰风暴', spell_lieyanfengbao_info: '对所有敌方随从造成两点伤害' },
}
