import { atLeaderTurnEnd } from '../../triggers.ts'

export const stone_fachao: Character = {
  entry: ['male', 'wei', 3, ['shaman_tuteng', 'shaman_fachao'], ['minskin', 'stone'], [3, 0, 'shaman']],
  skills: {
    shaman_fachao: {
      ...atLeaderTurnEnd,
      content: [
        ({ trigger }) => {
          trigger.player.drawDeck()
          trigger.player.recover()
        },
      ],
    },
  },
  texts: { stone_fachao: '法潮图腾', shaman_fachao: '法潮', shaman_fachao_info: '己方主将的结束阶段，其从牌库中获得一张牌并回复一点体力' },
}
