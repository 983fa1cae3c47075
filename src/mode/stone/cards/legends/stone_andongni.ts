import { onLeaderSpell } from '../../triggers.ts'

export const stone_andongni: Character = {
  entry: ['male', 'qun', 4, ['stone_zhiyin'], ['minskin', 'stone', 'stonehidden', 'stonelegend_mage'], [6, 4]],
  skills: {
    stone_zhiyin: {
      ...onLeaderSpell,
      unique: true,
      content: [({ trigger }) => trigger.player.gainNew('spell_huoqiushu')],
      ai: { threaten: 1.5 },
    },
  },
  texts: { stone_andongni: '安东尼', stone_zhiyin: '指引', stone_zhiyin_info: '每当己方主将使用一张法术牌，其获得一张火球术' },
}
