import { spell } from '../../spells.ts'

export const spell_naluzhiguang: CardFile = {
  kind: {
    ...spell,
    career: 'priest',
    stoneact: 1,
    filterTarget: (_card, player, target) => player.mayHeal(target),
    content: [
      ({ player, target }) => player.heal(target, 1),
      ({ player, target }) => {
        if (target.isDamaged()) player.addFellowAuto('stone_shengguanghuwei')
      },
    ],
    ai: {
      order: 7,
      value: 7,
      useful: 5,
      result: {
        player: (player, target) => (player.hasFellowSkill('priest_hunwu') ? 1 : target.maxHp - target.hp > 1 ? 2 : 0),
        target: (player, target) => (player.hasFellowSkill('priest_hunwu') ? -2 : get.recoverEffect(target, player, target)),
      },
    },
  },
  texts: { spell_naluzhiguang: '纳鲁之光', spell_naluzhiguang_info: '令一名角色回复一点体力，若其仍处于受伤状态，召唤一个圣光护卫' },
}
