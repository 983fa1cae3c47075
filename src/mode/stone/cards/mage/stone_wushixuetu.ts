import { onLeaderSpell } from '../../triggers.ts'

export const stone_wushixuetu: Character = {
  entry: ['female', 'wu', 1, ['mage_zhufa'], ['minskin', 'stone'], [1, 2, 'mage']],
  skills: {
    mage_zhufa: {
      ...onLeaderSpell,
      unique: true,
      content: [({ trigger }) => trigger.player.gainAct(1)],
    },
  },
  texts: { stone_wushixuetu: '巫师学徒', mage_zhufa: '助法', mage_zhufa_info: '每当己方主将使用一张法术牌，其获得一点行动值' },
}
