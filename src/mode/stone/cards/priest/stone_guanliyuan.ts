import { onEntry } from '../../triggers.ts'

export const stone_guanliyuan: Character = {
  entry: ['male', 'qun', 2, ['priest_faxian'], ['minskin', 'stone'], [2, 1, 'priest']],
  skills: {
    priest_faxian: {
      ...onEntry,
      unique: true,
      logTarget: (_event, player) => player.getLeader(),
      content: [({ player }) => player.getLeader().discover(get.stonecard!(2), '选择一个随从加入手牌')],
    },
  },
  texts: { stone_guanliyuan: '管理员', priest_faxian: '发现', priest_faxian_info: '你出场时，己方主将从三张随机随从牌中选择一张加入手牌' },
}
