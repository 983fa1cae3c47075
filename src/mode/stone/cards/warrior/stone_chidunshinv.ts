import { onEntry } from '../../triggers.ts'

export const stone_chidunshinv: Character = {
  entry: ['female', 'qun', 4, ['warrior_tidun'], ['minskin', 'stone'], [5, 4, 'warrior']],
  skills: {
    warrior_tidun: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.getLeader().changeHujia(2)],
    },
  },
  texts: { stone_chidunshinv: '持盾侍女', warrior_tidun: '提盾', warrior_tidun_info: '你出场时，己方主将获得两点护甲' },
}
