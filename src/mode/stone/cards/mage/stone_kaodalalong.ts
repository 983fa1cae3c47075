import { afterPower } from '../../triggers.ts'

export const stone_kaodalalong: Character = {
  entry: ['male', 'qun', 4, ['mage_yufa'], ['minskin', 'stone'], [5, 4, 'mage']],
  skills: {
    mage_yufa: {
      ...afterPower,
      content: [({ trigger }) => trigger.player.gainAct(1)],
    },
  },
  texts: { stone_kaodalalong: '考达拉龙', mage_yufa: '驭法', mage_yufa_info: '每当己方主将使用职业技能，其获得一点行动值' },
}
