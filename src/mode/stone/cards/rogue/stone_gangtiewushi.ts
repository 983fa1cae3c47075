import { atLeaderTurnEnd } from '../../triggers.ts'

export const stone_gangtiewushi: Character = {
  entry: ['male', 'qun', 2, ['rogue_shoudao'], ['minskin', 'stone'], [3, 2, 'rogue']],
  skills: {
    rogue_shoudao: {
      ...atLeaderTurnEnd,
      direct: true,
      content: [
        ({ event, player }) => {
          const pupil = player.getMates().randomGet()
          if (!pupil) return
          player.logSkill(event.name, pupil)
          pupil.grow()
          pupil.draw()
        },
      ],
      ai: { threaten: 1.8 },
    },
  },
  texts: {
    stone_gangtiewushi: '刚铁武师',
    rogue_shoudao: '授道',
    rogue_shoudao_info: '己方主将的结束阶段，一名随机的其他友方随从增加一点体力和体力上限并摸一张牌',
  },
}
