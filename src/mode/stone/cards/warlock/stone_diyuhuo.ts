import { onEntry } from '../../triggers.ts'

export const stone_diyuhuo: Character = {
  entry: ['male', 'qun', 4, ['warlock_yuhuo'], ['minskin', 'stone'], [5, 4, 'warlock']],
  skills: {
    warlock_yuhuo: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.otherMinions().length,
      content: [({ player }) => player.strike(player.otherMinions())],
    },
  },
  texts: { stone_diyuhuo: '地狱火', warlock_yuhuo: '狱火', warlock_yuhuo_info: '你出场时，对所有其他随从造成一点伤害' },
}
