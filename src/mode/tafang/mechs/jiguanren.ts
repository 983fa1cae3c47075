import { mechSkill, findTargets, createMechEntry } from './mech.ts'

export const tafang_mech_jiguanren: Character = {
  entry: createMechEntry('tafang_mech_jiguanren', 3),
  skills: {
    tafang_mech_jiguanren_skill: {
      ...mechSkill,
      $targets: (mech: Player) => mech.within(3, _status.enemies),
      content: [
        ...findTargets,
        ({ event, targets }) => {
          const unit = targets.shift()
          if (!unit) return
          if (unit.countCards('he')) unit.discard(unit.getCards('he').randomGets(Math.random() < 0.5 ? 1 : 2))
          event.redo()
        },
      ],
    },
  },
  texts: {
    tafang_mech_jiguanren: '机关人',
    tafang_mech_jiguanren_skill: '掠夺',
    tafang_mech_jiguanren_skill_info: '每轮令距离3格以内的所有敌方角色各随机弃置一至两张牌。',
  },
}
