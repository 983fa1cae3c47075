import { onEntry } from '../../triggers.ts'

export const stone_heitieairen: Character = {
  entry: ['male', 'qun', 2, ['rogue_qiancang'], ['minskin', 'stone'], [4, 3, 'rogue']],
  skills: {
    rogue_qiancang: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getFellow(true).some((seat) => !seat.isDamaged()),
      content: [({ player }) => player.strike(player.getFellow(true).filter((seat) => !seat.isDamaged()))],
    },
  },
  texts: { stone_heitieairen: '黑铁矮人', rogue_qiancang: '潜藏', rogue_qiancang_info: '你出场时，对所有未受伤的敌方随从造成一点伤害' },
}
