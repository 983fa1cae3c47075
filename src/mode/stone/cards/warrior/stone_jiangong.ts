import { onEntry } from '../../triggers.ts'

export const stone_jiangong: Character = {
  entry: ['male', 'qun', 2, ['warrior_jiangong'], ['minskin', 'stone'], [2, 2, 'warrior']],
  skills: {
    warrior_jiangong: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.otherMinions().length,
      content: [
        ({ player }) =>
          player.askLeader({
            among: player.otherMinions(),
            prompt: '监工：对一名随从造成一点伤害然后令其摸两张牌',
            ai: (seat, leader) => get.attitude(leader, seat) * Math.sign(seat.hp - 2),
          }),
        ({ player, target }) => target.damage(player.getLeader()),
        ({ target }) => {
          if (target.isAlive()) target.draw(2)
        },
      ],
    },
  },
  texts: {
    stone_jiangong: '监工',
    warrior_jiangong: '监工',
    warrior_jiangong_info: '你出场时，己方主将可以对一名其他随从造成一点伤害，然后令其摸两张牌',
  },
}
