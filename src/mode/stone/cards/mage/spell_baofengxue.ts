import { targetsEnemyMinion, spell } from '../../spells.ts'

export const spell_baofengxue: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyMinion,
    career: 'mage',
    stoneact: 4,
    selectTarget: -1,
    content: [
      ({ target }) => target.damage(),
      ({ target }) => {
        if (target.isAlive()) target.turnOver()
      },
    ],
    ai: { order: 9, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1, multitarget: 1, multineg: 1 } },
  },
  texts: { spell_baofengxue: '暴风雪', spell_baofengxue_info: '对所有敌方随从造成一点伤害，然后将其翻面' },
}
