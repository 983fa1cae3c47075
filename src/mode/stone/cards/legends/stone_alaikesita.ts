import { onEntry } from '../../triggers.ts'

export const stone_alaikesita: Character = {
  entry: ['female', 'qun', 4, ['stone_fushi'], ['minskin', 'stone', 'stonehidden', 'stonelegend'], [6, 4]],
  skills: {
    stone_fushi: {
      ...onEntry,
      logTarget: (_event, player) => player.getWounded(),
      filter: (_event, player) => player.getWounded().length,
      content: [({ player }) => player.oneByOne(player.getWounded(), (seat) => seat.recover(seat.maxHp))],
    },
  },
  texts: { stone_alaikesita: '阿莱克萨', stone_fushi: '缚誓', stone_fushi_info: '你出场时，所有友方角色回复所有体力' },
}
