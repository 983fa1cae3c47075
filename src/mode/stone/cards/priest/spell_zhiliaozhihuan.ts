import { targetsMinion, spell } from '../../spells.ts'

export const spell_zhiliaozhihuan: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'priest',
    stoneact: 0,
    selectTarget: -1,
    content: [({ player, target }) => player.heal(target, 3)],
    ai: {
      order: 7,
      value: 5,
      useful: 5,
      result: { target: (player, target) => (player.hasFellowSkill('priest_hunwu') ? -1 : get.recoverEffect(target, player, target)) },
    },
  },
  texts: { spell_zhiliaozhihuan: '治疗之环', spell_zhiliaozhihuan_info: '令所有随从回复三点体力' },
}
