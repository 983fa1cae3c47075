import { onEntry } from '../../triggers.ts'

export const stone_zhiyuzhe: Character = {
  entry: ['female', 'qun', 3, ['stone_zhiyu'], ['minskin', 'stone'], [3, 1]],
  skills: {
    stone_zhiyu: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.oneByOne(player.getMates(), (seat) => seat.isDamaged() && seat.recover())],
    },
  },
  texts: { stone_zhiyuzhe: '治愈者', stone_zhiyu: '治愈', stone_zhiyu_info: '你出场时，其他友方随从各回复一点体力' },
}
