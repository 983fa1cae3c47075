import { afterPower } from '../../triggers.ts'

export const stone_kuangyedoushi: Character = {
  entry: ['male', 'wu', 3, ['druid_nuhuo'], ['minskin', 'stone'], [4, 2, 'druid']],
  skills: {
    druid_nuhuo: {
      ...afterPower,
      content: [({ player }) => player.strike(player.getSide(true).randomGet())],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    stone_kuangyedoushi: '狂野斗士',
    druid_nuhuo: '怒火',
    druid_nuhuo_info: '每当己方主将使用职业技能，你对一名随机敌方角色造成一点伤害',
  },
}
