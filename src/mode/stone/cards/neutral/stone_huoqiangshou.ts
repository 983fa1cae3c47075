import { onEntry } from '../../triggers.ts'

export const stone_huoqiangshou: Character = {
  entry: ['male', 'wei', 3, ['stone_huoqiangshou1'], ['minskin', 'stone'], [3, 1]],
  skills: {
    stone_huoqiangshou1: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getEnemy().hasFellow(),
      content: [
        ({ player }) =>
          player.askLeader({
            among: player.getFellow(true),
            prompt: '火枪：对一名对方随从造成一点伤害',
            ai: ({ hp }) => Math.max(1, 10 - hp),
          }),
        ({ player, target }) => target.damage(player.getLeader()),
      ],
    },
  },
  texts: {
    stone_huoqiangshou: '火枪手',
    stone_huoqiangshou1: '火枪',
    stone_huoqiangshou1_info: '你出场时，己方主将可以对一名敌方随从造成一点伤害',
  },
}
