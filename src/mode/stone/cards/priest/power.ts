import { power } from '../../power.ts'

const skill: Record<string, Skill> = {
  _priest_skill: {
    ...power,
    filter: (_event, player) => player.affordsPower('priest') && !player.storage.anyingxingtai,
    prompt: ({ player }) => (player.hasFellowSkill('priest_hunwu') ? '令目标流失一点体力' : '回复一点体力'),
    filterTarget: (_card, player, target) => player.mayHeal(target),
    content: [({ player, target }) => player.heal(target, 1)],
    ai: {
      order: 2,
      result: { target: (player, target) => (player.hasFellowSkill('priest_hunwu') ? -1 : get.recoverEffect(target, player, target)) },
    },
  },
  _priest_skillx: {
    ...power,
    filter: (_event, player) => player.affordsPower('priest') && player.storage.anyingxingtai,
    prompt: ({ player }) => `造成${get.cnNumber(player.storage.anyingxingtai)}点伤害`,
    filterTarget: true,
    content: [({ player, target }) => target.damage(player.storage.anyingxingtai)],
    ai: { order: 2, result: { target: (player, target) => get.damageEffect(target, player, target) } },
  },
}

export default {
  skill,
  translate: {
    _priest_skill: '治疗',
    _priest_skill_info: '令一名角色回复一点体力',
    _priest_skillx: '心刺',
    _priest_skillx_info: '造成等同于暗影形态层数的伤害',
  },
} satisfies Partial<ModeModule>
