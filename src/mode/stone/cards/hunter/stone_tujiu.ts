import { onMateEntry } from '../../triggers.ts'

export const stone_tujiu: Character = {
  entry: ['male', 'qun', 3, ['hunter_mishi'], ['minskin', 'stone'], [3, 2, 'hunter']],
  skills: {
    hunter_mishi: {
      ...onMateEntry,
      unique: true,
      content: [({ player }) => player.draw()],
    },
  },
  texts: { stone_tujiu: '秃鹫', hunter_mishi: '觅食', hunter_mishi_info: '每当一名其他友方随从出场，你摸一张牌' },
}
