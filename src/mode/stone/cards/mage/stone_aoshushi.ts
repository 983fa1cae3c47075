import { onEntry } from '../../triggers.ts'

export const stone_aoshushi: Character = {
  entry: ['male', 'qun', 3, ['mage_aoshu'], ['minskin', 'stone'], [3, 2, 'mage']],
  skills: {
    mage_aoshu: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.getLeader().gainNew('spell_aoshuzhihui')],
    },
  },
  texts: { stone_aoshushi: '奥术师', mage_aoshu: '奥术', mage_aoshu_info: '你出场时，己方主将获得一张奥术智慧' },
}
