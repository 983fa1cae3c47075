import { onEntry } from '../../triggers.ts'

export const stone_siwangzhiyi: Character = {
  entry: ['male', 'qun', 4, ['stone_mieshi'], ['minskin', 'stone', 'stonehidden', 'stonelegend'], [6, 4]],
  skills: {
    stone_mieshi: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.otherMinions().length,
      content: [
        ({ player }) => player.strike(player.otherMinions(), 2, 'fire'),
        ({ player }) => {
          player.getLeader().discardAll('h')
          game.delay()
        },
      ],
    },
  },
  texts: {
    stone_siwangzhiyi: '死亡之翼',
    stone_mieshi: '灭世',
    stone_mieshi_info: '你出场时，对所有其他随从造成两点火焰伤害，然后己方主将弃置所有手牌',
  },
}
