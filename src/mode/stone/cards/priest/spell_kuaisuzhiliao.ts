import { spell } from '../../spells.ts'

export const spell_kuaisuzhiliao: CardFile = {
  kind: {
    ...spell,
    career: 'priest',
    stoneact: 2,
    filterTarget: (_card, player, target) => player.mayHeal(target),
    content: [({ player, target }) => player.heal(target, 2)],
    ai: {
      order: 7,
      value: 7,
      useful: 5,
      result: { target: (player, target) => (player.hasFellowSkill('priest_hunwu') ? -2 : get.recoverEffect(target, player, target)) },
    },
  },
  texts: { spell_kuaisuzhiliao: '快速治疗', spell_kuaisuzhiliao_info: '令一名角色回复两点体力' },
}
