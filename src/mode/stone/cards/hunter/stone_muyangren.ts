import { onEntry } from '../../triggers.ts'

export const stone_muyangren: Character = {
  entry: ['male', 'qun', 3, ['hunter_muyang'], ['minskin', 'stone'], [4, 3, 'hunter']],
  skills: {
    hunter_muyang: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getMates().length && player.getLeader().canAddFellow(),
      content: [({ player }) => player.getLeader().addFellowAuto(get.minionsCosting(player.getMates().length).randomGet())],
    },
  },
  texts: {
    stone_muyangren: '牧羊人',
    hunter_muyang: '牧羊',
    hunter_muyang_info: '你出场时，己方主将召唤一名消耗为X的随机随从，X为其他友方随从数',
  },
}
