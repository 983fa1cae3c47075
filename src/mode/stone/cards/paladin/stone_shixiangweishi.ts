import { onEntry } from '../../triggers.ts'

export const stone_shixiangweishi: Character = {
  entry: ['female', 'qun', 3, ['paladin_huashi'], ['minskin', 'stone'], [3, 3, 'paladin']],
  skills: {
    paladin_huashi: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.otherMinions().some(({ hp, maxHp }) => hp !== 2 || maxHp !== 2),
      content: [
        ({ player }) =>
          player.askLeader({
            among: player.otherMinions().filter(({ hp, maxHp }) => hp !== 2 || maxHp !== 2),
            prompt: '化石：令一名随从的体力值及体力上限变为2',
            ai: (seat, leader) => get.attitude(leader, seat) * (2 - seat.hp || (2 - seat.maxHp) / 100),
          }),
        ({ target }) => target.resize(2),
      ],
    },
  },
  texts: {
    stone_shixiangweishi: '石像卫士',
    paladin_huashi: '化石',
    paladin_huashi_info: '你出场时，己方主将可以将一名其他随从的体力和体力上限变为2',
  },
}
