import { mechSkill, findTargets, createMechEntry } from './mech.ts'

export const tafang_mech_weixingxianjing: Character = {
  entry: createMechEntry('tafang_mech_weixingxianjing', 4),
  skills: {
    tafang_mech_weixingxianjing_skill: {
      ...mechSkill,
      $targets: (mech: Player) => mech.within(2, _status.enemies).filter((unit) => !unit.isTurnedOver()),
      $one: true,
      content: [...findTargets, ({ target }) => target.turnOver()],
    },
  },
  texts: {
    tafang_mech_weixingxianjing: '小型陷阱',
    tafang_mech_weixingxianjing_skill: '捕猎',
    tafang_mech_weixingxianjing_skill_info: '每轮令距离2格以内一名随机的正面朝上的敌方角色翻面。',
  },
}
