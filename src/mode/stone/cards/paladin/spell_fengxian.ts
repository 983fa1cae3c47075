import { targetsEnemy, spell } from '../../spells.ts'

export const spell_fengxian: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemy,
    career: 'paladin',
    stoneact: 3,
    selectTarget: -1,
    content: [({ target }) => target.damage()],
    ai: { order: 8, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1, multitarget: 1, multineg: 1 } },
  },
  texts: { spell_fengxian: '奉献', spell_fengxian_info: '对所有敌方角色造成一点伤害' },
}
