import { onEntry } from '../../triggers.ts'

export const stone_xulingwushi: Character = {
  entry: ['male', 'qun', 2, ['mage_pingxu'], ['minskin', 'stone'], [3, 3, 'mage']],
  skills: {
    mage_pingxu: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.getLeader().discover(get.stonecard!(1), '选择一张法术加入手牌')],
    },
  },
  texts: { stone_xulingwushi: '虚灵巫师', mage_pingxu: '冯虚', mage_pingxu_info: '你出场时，己方主将从三张随机法术牌中选择一张加入手牌' },
}
