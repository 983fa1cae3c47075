import { onEntry } from '../../triggers.ts'

export const stone_tutengshi: Character = {
  entry: ['female', 'wei', 2, ['shaman_peiyu'], ['minskin', 'stone'], [3, 3, 'shaman']],
  skills: {
    shaman_peiyu: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.hasFellowSkill('shaman_tuteng'),
      content: [({ player }) => player.grow(player.countFellowSkill('shaman_tuteng'))],
    },
  },
  texts: { stone_tutengshi: '图腾师', shaman_peiyu: '培育', shaman_peiyu_info: '你出场时，每有一个友方图腾，增加一点体力和体力上限' },
}
