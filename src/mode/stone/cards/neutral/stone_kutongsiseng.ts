import { onEntry } from '../../triggers.ts'

export const stone_kutongsiseng: Character = {
  entry: ['male', 'shu', 1, ['stone_kutongsiseng1'], ['minskin', 'stone'], [1, 2]],
  skills: {
    stone_kutongsiseng1: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.getLeader().addSkill('stone_kutongsiseng2')],
    },
    stone_kutongsiseng2: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      content: [
        ({ event, player }) => {
          player.draw()
          player.removeSkill(event.name)
        },
      ],
    },
  },
  texts: {
    stone_kutongsiseng: '苦痛侍僧',
    stone_kutongsiseng1: '苦痛',
    stone_kutongsiseng1_info: '你出场后，己方主将在其下个结束阶段摸一张牌',
    stone_kutongsiseng2: '苦痛',
  },
}
