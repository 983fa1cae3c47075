import { mechSkill, findTargets, createMechEntry } from './mech.ts'

export const tafang_mech_mutong: Character = {
  entry: createMechEntry('tafang_mech_mutong', 4),
  skills: {
    tafang_mech_mutong_skill: {
      ...mechSkill,
      $targets: (mech: Player) => mech.within(3, _status.enemies),
      $one: true,
      content: [...findTargets, ({ target }) => target.damage('nosource')],
    },
  },
  texts: {
    tafang_mech_mutong: '木桶',
    tafang_mech_mutong_skill: '飞滚',
    tafang_mech_mutong_skill_info: '每轮对距离3格以内的一名随机敌方角色造成1点伤害。',
  },
}
