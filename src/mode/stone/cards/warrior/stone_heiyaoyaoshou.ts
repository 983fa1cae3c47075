import { atLeaderTurnEnd } from '../../triggers.ts'

export const stone_heiyaoyaoshou: Character = {
  entry: ['male', 'qun', 4, ['warrior_heiyao'], ['minskin', 'stone'], [5, 4, 'warrior']],
  skills: {
    warrior_heiyao: {
      ...atLeaderTurnEnd,
      direct: true,
      content: [({ trigger }) => trigger.player.addFellowAuto('stone_shengjiachong')],
      ai: { threaten: 1.3 },
    },
  },
  texts: { stone_heiyaoyaoshou: '黑曜妖兽', warrior_heiyao: '黑曜', warrior_heiyao_info: '己方主将的结束阶段，其召唤一只具有嘲讽的圣甲虫' },
}
