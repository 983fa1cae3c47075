import { spell } from '../../spells.ts'

export const spell_shenshengxinxing: CardFile = {
  kind: {
    ...spell,
    career: 'priest',
    stoneact: 5,
    selectTarget: -1,
    filterTarget: (_card, player, target) => target.side !== player.side || player.mayHeal(target),
    content: [
      ({ player, target }) => {
        if (target.side === player.side) player.heal(target, 1)
        else target.damage()
      },
    ],
    ai: {
      order: 7,
      value: 5,
      useful: 5,
      result: { target: (player, target) => (target.side === player.side && !player.hasFellowSkill('priest_hunwu') ? 1 : -1) },
      tag: { damage: 1, multitarget: 1, multineg: 1 },
    },
  },
  texts: { spell_shenshengxinxing: '神圣新星', spell_shenshengxinxing_info: '对所有敌方角色造成一点伤害，令所有友方角色回复一点体力' },
}
