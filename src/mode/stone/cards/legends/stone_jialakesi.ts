import { onEntry } from '../../triggers.ts'

export const stone_jialakesi: Character = {
  entry: ['male', 'qun', 6, ['stone_bianshen'], ['minskin', 'stone', 'stonehidden', 'stonelegend_warlock'], [6, 0]],
  skills: {
    stone_bianshen: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getLeader().career === 'warlock',
      content: [
        ({ player }) => {
          player.getLeader().becomeDemon(6)
          game.delay()
          player.die().quiet()
        },
      ],
    },
  },
  texts: {
    stone_jialakesi: '加拉克斯',
    stone_bianshen: '变身',
    stone_bianshen_info: '你出场时，若己方主将是术士，你离场并令其变为加拉克斯；若其已经变身，改为回复所有体力并强化地狱火',
  },
}
