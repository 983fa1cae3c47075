import { onEntry } from '../../triggers.ts'

export const stone_shihualong: Character = {
  entry: ['male', 'qun', 1, ['rogue_fusheng'], ['minskin', 'stone'], [3, 2, 'rogue']],
  skills: {
    rogue_fusheng: {
      ...onEntry,
      unique: true,
      filter: () => game.hasPlayer((seat) => seat.isMin() && seat.hp > 1),
      content: [({ player }) => player.resize(Math.max(player.hp, ...player.otherMinions().map(({ hp }) => hp)))],
    },
  },
  texts: { stone_shihualong: '石化龙', rogue_fusheng: '复生', rogue_fusheng_info: '你出场时，体力和体力上限变为场上随从中最高的体力值' },
}
