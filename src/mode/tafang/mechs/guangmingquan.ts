import { mechSkill, findTargets, createMechEntry } from './mech.ts'

export const tafang_mech_guangmingquan: Character = {
  entry: createMechEntry('tafang_mech_guangmingquan', 3),
  skills: {
    tafang_mech_guangmingquan_skill: {
      ...mechSkill,
      $targets: (mech: Player) => mech.within(2, _status.friends).filter((unit) => unit.isDamaged()),
      content: [...findTargets, ({ targets }) => targets.forEach((unit) => unit.recover('nosource'))],
    },
  },
  texts: {
    tafang_mech_guangmingquan: '光明泉',
    tafang_mech_guangmingquan_skill: '圣疗',
    tafang_mech_guangmingquan_skill_info: '每轮令距离2格以内所有已受伤的友方角色各回复1点体力。',
  },
}
