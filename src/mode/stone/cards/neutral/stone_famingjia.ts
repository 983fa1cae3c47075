import { onEntry } from '../../triggers.ts'

export const stone_famingjia: Character = {
  entry: ['male', 'wu', 3, ['stone_famingjia1'], ['minskin', 'stone'], [3, 1]],
  skills: {
    stone_famingjia1: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.getLeader().draw(2)],
    },
  },
  texts: { stone_famingjia: '发明家', stone_famingjia1: '发明', stone_famingjia1_info: '你出场时，己方主将摸两张牌' },
}
