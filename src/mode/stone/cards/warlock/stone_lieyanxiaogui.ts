import { onEntry } from '../../triggers.ts'

export const stone_lieyanxiaogui: Character = {
  entry: ['male', 'qun', 2, ['warlock_nonghuo'], ['minskin', 'stone'], [1, 4, 'warlock']],
  skills: {
    warlock_nonghuo: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.strike(player.getLeader(), 1, 'fire')],
    },
  },
  texts: { stone_lieyanxiaogui: '烈焰小鬼', warlock_nonghuo: '弄火', warlock_nonghuo_info: '你出场时，对己方主将造成一点火焰伤害' },
}
