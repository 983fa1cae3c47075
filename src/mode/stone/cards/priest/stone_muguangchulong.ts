import { onEntry } from '../../triggers.ts'

export const stone_muguangchulong: Character = {
  entry: ['male', 'qun', 2, ['priest_muguang'], ['minskin', 'stone'], [1, 1, 'priest']],
  skills: {
    priest_muguang: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getLeader().heldMinions().length,
      content: [({ player }) => player.grow()],
    },
  },
  texts: {
    stone_muguangchulong: '暮光雏龙',
    priest_muguang: '暮光',
    priest_muguang_info: '你出场时，若己方主将的手牌中有随从牌，你增加一点体力和体力上限',
  },
}
