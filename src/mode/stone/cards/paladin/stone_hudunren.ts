import { onEntry } from '../../triggers.ts'

export const stone_hudunren: Character = {
  entry: ['male', 'qun', 2, ['paladin_hudun'], ['minskin', 'stone'], [2, 2, 'paladin']],
  skills: {
    paladin_hudun: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.changeHujia(1)],
    },
  },
  texts: { stone_hudunren: '护盾人', paladin_hudun: '护盾', paladin_hudun_info: '你出场时，获得一点护甲' },
}
