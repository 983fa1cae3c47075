import { onDeath } from '../../triggers.ts'

export const stone_heianjiaotu: Character = {
  entry: ['male', 'qun', 3, ['priest_zhufu'], ['minskin', 'stone'], [3, 2, 'priest']],
  skills: {
    priest_zhufu: {
      ...onDeath,
      unique: true,
      filter: (_event, player) => player.getMates().length,
      content: [
        ({ player }) => {
          const heir = player.getMates().randomGet()
          player.line(heir, 'green')
          heir.grow()
        },
      ],
    },
  },
  texts: {
    stone_heianjiaotu: '黑暗教徒',
    priest_zhufu: '献身',
    priest_zhufu_info: '你死亡时，一名随机的其他友方随从增加一点体力和体力上限',
  },
}
