import { onEntry } from '../../triggers.ts'

export const stone_honglongyongshi: Character = {
  entry: ['male', 'qun', 2, ['warrior_fenyong'], ['minskin', 'stone'], [2, 3, 'warrior']],
  skills: {
    warrior_fenyong: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getLeader().heldMinions().length,
      content: [
        ({ player }) => {
          player.addSkill('stone_chongfeng')
          player.turnOver(false)
        },
      ],
    },
  },
  texts: {
    stone_honglongyongshi: '红龙勇士',
    warrior_fenyong: '奋勇',
    warrior_fenyong_info: '你出场时，若己方主将的手牌中有随从牌，你获得冲锋',
  },
}
