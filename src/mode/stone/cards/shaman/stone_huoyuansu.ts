import { onEntry } from '../../triggers.ts'

export const stone_huoyuansu: Character = {
  entry: ['male', 'shu', 3, ['shaman_huoxi'], ['minskin', 'stone'], [4, 3, 'shaman']],
  skills: {
    shaman_huoxi: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getEnemy().hasFellow(),
      content: [
        ({ player }) =>
          player.askLeader({
            among: player.getFellow(true),
            prompt: '火袭：对一名对方随从造成两点伤害',
            ai: ({ hp }) => Math.max(1, 10 - hp),
          }),
        ({ player, target }) => target.damage(2, 'fire', player.getLeader()),
      ],
    },
  },
  texts: { stone_huoyuansu: '火元素', shaman_huoxi: '火袭', shaman_huoxi_info: '你出场时，己方主将可以对一名敌方随从造成两点火焰伤害' },
}
