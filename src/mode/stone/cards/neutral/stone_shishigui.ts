import { afterDeath, onDeath } from '../../triggers.ts'

export const stone_shishigui: Character = {
  entry: ['male', 'qun', 2, ['stone_shishigui1'], ['minskin', 'stone'], [2, 1]],
  skills: {
    stone_shishigui1: {
      ...onDeath,
      unique: true,
      filter: (_event, player) => player.otherMinions().length,
      content: [
        ({ player }) => {
          for (const seat of player.otherMinions()) seat.addSkill('stone_shishigui2')
        },
      ],
    },
    stone_shishigui2: { ...afterDeath(({ player }) => player.loseHp()), unique: true },
  },
  texts: { stone_shishigui: '食尸鬼', stone_shishigui1: '食尸', stone_shishigui1_info: '你死亡后，所有其他随从失去一点体力' },
}
