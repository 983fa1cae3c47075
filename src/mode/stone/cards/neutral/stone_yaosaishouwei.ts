import { onEntry } from '../../triggers.ts'

export const stone_yaosaishouwei: Character = {
  entry: ['male', 'wu', 2, ['stone_yaosaishouwei1'], ['minskin', 'stone'], [1, 1]],
  skills: {
    stone_yaosaishouwei1: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.getLeader().addTempSkill('stone_yaosaishouwei2')],
    },
    stone_yaosaishouwei2: { mod: { maxHandcard: (_player, limit) => limit + 2 } },
  },
  texts: {
    stone_yaosaishouwei: '要塞守卫',
    stone_yaosaishouwei1: '守卫',
    stone_yaosaishouwei1_info: '你出场时，己方主将本回合的手牌上限+2',
  },
}
