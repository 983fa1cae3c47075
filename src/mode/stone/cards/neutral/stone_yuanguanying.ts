import { onEntry } from '../../triggers.ts'

export const stone_yuanguanying: Character = {
  entry: ['male', 'shu', 3, ['stone_yuanguanying1'], ['minskin', 'stone'], [3, 1]],
  skills: {
    stone_yuanguanying1: {
      ...onEntry,
      unique: true,
      content: [
        ({ player }) =>
          player.askLeader({
            among: player.getSide(true).filter((seat) => player.getLeader().canUse('sha', seat, false, false)),
            prompt: '暗影：选择敌方一名角色视为对其使用一张杀',
            ai: (seat, leader) => get.effect(seat, { name: 'sha' }, leader, leader),
          }),
        ({ player, target }) => player.getLeader().useFree({ name: 'sha' }, [target]),
      ],
    },
  },
  texts: {
    stone_yuanguanying: '远古暗影',
    stone_yuanguanying1: '暗影',
    stone_yuanguanying1_info: '你出场时，己方主将可以视为对一名敌方角色使用一张不计入次数的杀',
  },
}
