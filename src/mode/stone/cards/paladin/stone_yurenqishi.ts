import { afterPower } from '../../triggers.ts'

export const stone_yurenqishi: Character = {
  entry: ['male', 'qun', 2, ['paladin_zhaochao'], ['minskin', 'stone'], [4, 2, 'paladin']],
  skills: {
    paladin_zhaochao: {
      ...afterPower,
      unique: true,
      content: [({ player }) => player.draw(2)],
    },
  },
  texts: { stone_yurenqishi: '鱼人骑士', paladin_zhaochao: '招潮', paladin_zhaochao_info: '每当己方主将使用职业技能，你摸两张牌' },
}
