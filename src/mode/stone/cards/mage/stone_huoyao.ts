import { onLeaderSpell } from '../../triggers.ts'

export const stone_huoyao: Character = {
  entry: ['male', 'shu', 3, ['mage_lieyan'], ['minskin', 'stone'], [3, 1, 'mage']],
  skills: {
    mage_lieyan: {
      ...onLeaderSpell,
      unique: true,
      trigger: { global: 'useCardAfter' },
      content: [({ player }) => player.strike(player.getSide(true).randomGet(), 1, 'fire')],
      ai: { threaten: 1.3 },
    },
  },
  texts: {
    stone_huoyao: '火妖',
    mage_lieyan: '烈焰',
    mage_lieyan_info: '每当己方主将使用一张法术牌后，你对一名随机敌方角色造成一点火焰伤害',
  },
}
