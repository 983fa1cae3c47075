import { onEntry } from '../../triggers.ts'

export const stone_shengdianzhishi: Character = {
  entry: ['male', 'qun', 4, ['priest_puzhao'], ['minskin', 'stone'], [5, 4, 'priest']],
  skills: {
    priest_puzhao: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getMates().length,
      content: [
        ({ player }) =>
          player.askLeader({
            among: player.getMates(),
            prompt: '普照：选择一名己方随从增加两点体力和体力上限',
            ai: (seat, leader) => get.attitude(leader, seat) * Math.max(1, 10 - seat.hp),
          }),
        ({ target }) => target.grow(2),
      ],
    },
  },
  texts: {
    stone_shengdianzhishi: '圣殿执事',
    priest_puzhao: '普照',
    priest_puzhao_info: '你出场时，己方主将可以令一名其他友方随从增加两点体力和体力上限',
  },
}
