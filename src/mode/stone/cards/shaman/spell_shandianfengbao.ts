import { targetsEnemyMinion, spell } from '../../spells.ts'

export const spell_shandianfengbao: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyMinion,
    career: 'shaman',
    stoneact: 3,
    selectTarget: -1,
    content: [({ target }) => target.damage(get.rand(1, 2), 'thunder')],
    ai: {
      order: 9,
      value: 5,
      useful: 5,
      result: { target: -1.5 },
      tag: { damage: 1, natureDamage: 1, thunderDamage: 1, multitarget: 1, multineg: 1 },
    },
  },
  texts: { spell_shandianfengbao: '闪电风暴', spell_shandianfengbao_info: '对所有敌方随从造成一至两点雷电伤害' },
}
