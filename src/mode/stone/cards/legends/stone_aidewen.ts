import { onMateEntry } from '../../triggers.ts'

export const stone_aidewen: Character = {
  entry: ['male', 'qun', 3, ['stone_lianji'], ['minskin', 'stone', 'stonehidden', 'stonelegend_rogue'], [6, 3]],
  skills: {
    stone_lianji: {
      ...onMateEntry,
      unique: true,
      content: [
        ({ player }) => {
          player.grow()
          player.draw()
        },
      ],
      ai: { threaten: 2 },
    },
  },
  texts: {
    stone_aidewen: '艾德温',
    stone_lianji: '连击',
    stone_lianji_info: '每当一名其他友方随从出场，你增加一点体力和体力上限并摸一张牌',
  },
}
