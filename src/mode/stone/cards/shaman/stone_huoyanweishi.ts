import { onEntry } from '../../triggers.ts'

export const stone_huoyanweishi: Character = {
  entry: ['male', 'shu', 4, ['shaman_zhuhuo'], ['minskin', 'stone'], [4, 1, 'shaman']],
  skills: {
    shaman_zhuhuo: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.draw(get.rand(1, 3))],
    },
  },
  texts: { stone_huoyanweishi: '火焰卫士', shaman_zhuhuo: '逐火', shaman_zhuhuo_info: '你出场时，随机摸一至三张牌' },
}
