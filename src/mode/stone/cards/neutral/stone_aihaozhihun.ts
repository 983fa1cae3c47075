import { onEntry } from '../../triggers.ts'

export const stone_aihaozhihun: Character = {
  entry: ['male', 'qun', 3, ['stone_aihaozhihun1'], ['minskin', 'stone'], [3, 1]],
  skills: {
    stone_aihaozhihun1: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.oneByOne(player.getFellow(true), (seat) => seat.discardAll())],
    },
  },
  texts: { stone_aihaozhihun: '哀嚎之魂', stone_aihaozhihun1: '哀嚎', stone_aihaozhihun1_info: '你出场时，所有敌方随从弃置所有牌' },
}
