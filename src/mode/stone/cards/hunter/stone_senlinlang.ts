import { onEntry } from '../../triggers.ts'

export const stone_senlinlang: Character = {
  entry: ['male', 'qun', 1, ['hunter_qunxi'], ['minskin', 'stone'], [1, 2, 'hunter']],
  skills: {
    hunter_qunxi: {
      ...onEntry,
      unique: true,
      content: [({ player }) => game.asyncDraw(player.getMates().sortBySeat(player))],
    },
  },
  texts: { stone_senlinlang: '森林狼', hunter_qunxi: '群袭', hunter_qunxi_info: '你出场时，其他友方随从各摸一张牌' },
}
