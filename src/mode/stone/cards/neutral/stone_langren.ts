import { onEntry } from '../../triggers.ts'

export const stone_langren: Character = {
  entry: ['male', 'qun', 1, ['stone_qianxing'], ['minskin', 'stone'], [1, 2]],
  skills: {
    stone_qianxing: {
      ...onEntry,
      unique: true,
      popup: false,
      content: [({ player }) => player.addTempSkill('qianxing', { player: 'phaseBegin' })],
    },
  },
  texts: {
    stone_langren: '狼人',
    stone_qianxing: '潜行',
    stone_qianxing_info: '你出场后，不能成为其他角色使用的牌的目标，直到你的第一个回合开始',
  },
}
