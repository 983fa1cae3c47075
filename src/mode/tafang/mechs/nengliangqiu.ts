import { mechSkill, findTargets, createMechEntry } from './mech.ts'

export const tafang_mech_nengliangqiu: Character = {
  entry: createMechEntry('tafang_mech_nengliangqiu', 3),
  skills: {
    tafang_mech_nengliangqiu_skill: {
      ...mechSkill,
      $targets: (mech: Player) => mech.within(3, _status.friends),
      content: [
        ...findTargets,
        ({ player, targets }) =>
          game.asyncDraw(
            targets,
            targets.map((unit) => (game.isChessNeighbour(player, unit) ? 2 : 1)),
          ),
      ],
    },
  },
  texts: {
    tafang_mech_nengliangqiu: '能量球',
    tafang_mech_nengliangqiu_skill: '充能',
    tafang_mech_nengliangqiu_skill_info: '每轮令距离3格以内的友方角色各摸一张牌，相邻的友方角色改为摸两张牌。',
  },
}
