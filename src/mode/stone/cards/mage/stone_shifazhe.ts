import { onEntry } from '../../triggers.ts'

export const stone_shifazhe: Character = {
  entry: ['male', 'qun', 3, ['mage_shifa'], ['minskin', 'stone'], [3, 3, 'mage']],
  skills: {
    mage_shifa: {
      ...onEntry,
      unique: true,
      content: [
        ({ player }) => {
          for (const leader of [player.getLeader(), player.getEnemy()]) leader.gainNew(get.stonecard!(1).randomGet(), 'draw')
        },
      ],
    },
  },
  texts: { stone_shifazhe: '嗜法者', mage_shifa: '嗜法', mage_shifa_info: '你出场时，双方主将各获得一张随机法术牌' },
}
