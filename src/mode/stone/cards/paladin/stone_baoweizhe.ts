import { onEntry } from '../../triggers.ts'

export const stone_baoweizhe: Character = {
  entry: ['male', 'qun', 2, ['paladin_baowei'], ['minskin', 'stone'], [2, 1, 'paladin']],
  skills: {
    paladin_baowei: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getMates().length,
      content: [
        ({ player }) => player.askLeader({ among: player.getMates(), prompt: '保卫：令一名友方随从获得一点护甲' }),
        ({ target }) => target.changeHujia(1),
      ],
    },
  },
  texts: { stone_baoweizhe: '保卫者', paladin_baowei: '保卫', paladin_baowei_info: '你出场时，己方主将可以令一名其他友方随从获得一点护甲' },
}
