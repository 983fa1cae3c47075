import { afterPower } from '../../triggers.ts'

export const stone_faqishi: Character = {
  entry: ['male', 'qun', 4, ['mage_jili'], ['minskin', 'stone'], [4, 2, 'mage']],
  skills: {
    mage_jili: {
      ...afterPower,
      content: [({ player }) => player.draw()],
    },
  },
  texts: { stone_faqishi: '法骑士', mage_jili: '激励', mage_jili_info: '每当己方主将使用职业技能，你摸一张牌' },
}
