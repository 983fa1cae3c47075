import { onEntry } from '../../triggers.ts'

export const stone_lindishuyao: Character = {
  entry: ['female', 'wei', 3, ['druid_yeyou'], ['minskin', 'stone'], [3, 3, 'druid']],
  skills: {
    druid_yeyou: {
      ...onEntry,
      unique: true,
      content: [({ player }) => game.asyncDraw([player.getLeader(), player.getEnemy()], 1, { drawDeck: 1 })],
    },
  },
  texts: { stone_lindishuyao: '林地树妖', druid_yeyou: '夜游', druid_yeyou_info: '你出场时，双方主将各从牌库中获得一张牌' },
}
