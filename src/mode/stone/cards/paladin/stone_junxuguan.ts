import { onEntry } from '../../triggers.ts'

export const stone_junxuguan: Character = {
  entry: ['male', 'qun', 3, ['paladin_buji'], ['minskin', 'stone'], [4, 1, 'paladin']],
  skills: {
    paladin_buji: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getFellow().some(({ name }) => name === 'stone_xinbing'),
      content: [
        ({ player }) => {
          const recruits = player.getFellow().filter(({ name }) => name === 'stone_xinbing')
          player.line(recruits, 'green')
          for (const recruit of recruits) recruit.grow()
          game.asyncDraw(recruits, 2)
        },
      ],
    },
  },
  texts: { stone_junxuguan: '军需官', paladin_buji: '补给', paladin_buji_info: '你出场时，所有友方新兵增加一点体力和体力上限并摸两张牌' },
}
