import { onEntry } from '../../triggers.ts'

export const stone_yanjingshe: Character = {
  entry: ['female', 'qun', 2, ['stone_yanjingshe1'], ['minskin', 'stone'], [3, 2]],
  skills: {
    stone_yanjingshe1: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getEnemy().countFellow() >= player.getLeader().countFellow(),
      content: [
        ({ player }) => {
          const prey = player.getFellow(true).randomGet()
          player.line(prey, 'green')
          game.delay()
          prey.die({ source: player })
        },
      ],
    },
  },
  texts: {
    stone_yanjingshe: '眼镜蛇',
    stone_yanjingshe1: '毒噬',
    stone_yanjingshe1_info: '你出场时，若敌方的随从不比己方少，杀死一名随机敌方随从',
  },
}
