import { onEntry } from '../../triggers.ts'

export const stone_peilianshi: Character = {
  entry: ['male', 'qun', 2, ['chaofeng', 'warrior_peilian'], ['minskin', 'stone'], [2, 2, 'warrior']],
  skills: {
    warrior_peilian: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.otherMinions().some((seat) => !seat.hasSkill('chaofeng')),
      content: [
        ({ player }) =>
          player.askLeader({
            among: player.otherMinions().filter((seat) => !seat.hasSkill('chaofeng')),
            prompt: '陪练：令一名随从获得嘲讽',
            ai: (seat, leader) => get.attitude(leader, seat) * seat.hp,
          }),
        ({ target }) => target.addSkill('chaofeng'),
      ],
    },
  },
  texts: { stone_peilianshi: '陪练师', warrior_peilian: '陪练', warrior_peilian_info: '你出场时，己方主将可以令一名其他随从获得嘲讽' },
}
