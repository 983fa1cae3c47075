import { neverDraws } from '../../triggers.ts'

export const stone_guangmingquan: Character = {
  entry: ['male', 'qun', 3, ['priest_shengshui'], ['minskin', 'stone'], [2, 0, 'priest']],
  skills: {
    priest_shengshui: {
      unique: true,
      trigger: { player: 'phaseBegin' },
      forced: true,
      group: 'priest_shengshui2',
      filter: (_event, player) => player.getWounded().length,
      content: [
        ({ player }) => {
          const patient = player.getWounded().randomGet()
          player.line(patient, 'green')
          patient.recover(2)
        },
      ],
      ai: { threaten: 1.5 },
    },
    priest_shengshui2: neverDraws,
  },
  texts: {
    stone_guangmingquan: '光明泉',
    priest_shengshui: '圣水',
    priest_shengshui_info: '你跳过摸牌阶段；准备阶段，一名随机的已受伤友方角色回复两点体力',
  },
}
