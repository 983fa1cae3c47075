import { onEntry } from '../../triggers.ts'

export const stone_chilundashi: Character = {
  entry: ['male', 'qun', 2, ['stone_chilundashi1'], ['minskin', 'stone'], [1, 1]],
  skills: {
    stone_chilundashi1: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.addSkill('stone_chilundashi2')],
    },
    stone_chilundashi2: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      content: [
        ({ event, player, trigger }) => {
          trigger.num++
          player.removeSkill(event.name)
        },
      ],
    },
  },
  texts: {
    stone_chilundashi: '齿轮大师',
    stone_chilundashi1: '齿轮',
    stone_chilundashi1_info: '你出场后的第一个摸牌阶段多摸一张牌',
    stone_chilundashi2: '齿轮',
  },
}
