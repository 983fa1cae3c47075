import { onEntry } from '../../triggers.ts'

export const stone_dijieshicong: Character = {
  entry: ['male', 'wu', 2, ['stone_dijieshicong1'], ['minskin', 'stone'], [1, 1]],
  skills: {
    stone_dijieshicong1: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getEnemy().countCards('e'),
      content: [
        ({ player }) => {
          player.getLeader().line(player.getEnemy())
          game.delay()
          player.getEnemy().randomDiscard('e')
        },
      ],
    },
  },
  texts: {
    stone_dijieshicong: '低阶侍从',
    stone_dijieshicong1: '持枪',
    stone_dijieshicong1_info: '你出场时，敌方主将随机弃置装备区内的一张牌',
  },
}
