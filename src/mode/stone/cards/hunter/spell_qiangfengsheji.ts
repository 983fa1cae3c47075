import { targetsEnemyMinion, spell } from '../../spells.ts'

export const spell_qiangfengsheji: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyMinion,
    career: 'hunter',
    stoneact: 3,
    selectTarget: [1, 2],
    content: [
      ({ target }) => target.damage(),
      ({ target }) => {
        if (target.isAlive()) target.randomDiscard(2, 'h')
      },
    ],
    ai: {
      order: 7,
      value: 5,
      useful: 5,
      result: { target: (_player, target) => (target.countCards('h') ? -2 : -1.5) },
      tag: { damage: 1, multitarget: 1, multineg: 1 },
    },
  },
  texts: { spell_qiangfengsheji: '强风射击', spell_qiangfengsheji_info: '对至多两名敌方随从各造成一点伤害，并令其随机弃置两张手牌' },
}
