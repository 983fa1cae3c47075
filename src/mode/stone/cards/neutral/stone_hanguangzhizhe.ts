import { onEntry } from '../../triggers.ts'

export const stone_hanguangzhizhe: Character = {
  entry: ['male', 'qun', 2, ['stone_hanguangzhizhe1'], ['minskin', 'stone'], [2, 2]],
  skills: {
    stone_hanguangzhizhe1: {
      ...onEntry,
      unique: true,
      content: [({ player }) => game.asyncDraw(player.otherMinions().sortBySeat(player))],
    },
  },
  texts: {
    stone_hanguangzhizhe: '寒光智者',
    stone_hanguangzhizhe1: '寒光',
    stone_hanguangzhizhe1_info: '你出场时，所有其他随从各摸一张牌',
  },
}
