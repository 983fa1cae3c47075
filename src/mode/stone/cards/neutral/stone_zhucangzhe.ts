import { onEntry } from '../../triggers.ts'

export const stone_zhucangzhe: Character = {
  entry: ['male', 'wei', 1, ['stone_zhucangzhe1'], ['minskin', 'stone'], [1, 2]],
  skills: {
    stone_zhucangzhe1: {
      ...onEntry,
      unique: true,
      content: [
        ({ player }) => player.askLeader({ among: [player.getLeader(), ...player.getMates()], prompt: '伫藏：令一名友方角色摸一张牌' }),
        ({ target }) => target.draw(),
      ],
    },
  },
  texts: {
    stone_zhucangzhe: '伫藏者',
    stone_zhucangzhe1: '伫藏',
    stone_zhucangzhe1_info: '你出场时，己方主将可以令一名其他友方角色摸一张牌',
  },
}
