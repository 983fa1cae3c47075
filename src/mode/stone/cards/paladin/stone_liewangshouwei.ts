import { onEntry } from '../../triggers.ts'

export const stone_liewangshouwei: Character = {
  entry: ['male', 'qun', 5, ['paladin_shouwei'], ['minskin', 'stone'], [5, 2, 'paladin']],
  skills: {
    paladin_shouwei: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getLeader().isDamaged(),
      content: [({ player }) => player.getLeader().recover(2)],
    },
  },
  texts: { stone_liewangshouwei: '列王守卫', paladin_shouwei: '守卫', paladin_shouwei_info: '你出场时，己方主将回复两点体力' },
}
