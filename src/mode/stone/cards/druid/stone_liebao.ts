import { onEntry } from '../../triggers.ts'

export const stone_liebao: Character = {
  entry: ['male', 'wei', 3, ['stone_chongfeng'], ['minskin', 'stone'], [3, 2, 'druid']],
  skills: {
    stone_chongfeng: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.lieDown(false)],
    },
  },
  texts: { stone_liebao: '猎豹', stone_chongfeng: '冲锋', stone_chongfeng_info: '你出场时，立即翻至正面' },
}
