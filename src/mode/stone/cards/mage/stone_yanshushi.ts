import { onEntry } from '../../triggers.ts'

export const stone_yanshushi: Character = {
  entry: ['male', 'qun', 2, ['mage_yanshu'], ['minskin', 'stone'], [4, 4, 'mage']],
  skills: {
    mage_yanshu: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getLeader().countCards('e') && player.getEnemy().hasFellow(),
      content: [({ player }) => player.scatter(player.getFellow(true), player.getLeader().countCards('e'), 'fire')],
    },
  },
  texts: {
    stone_yanshushi: '炎术士',
    mage_yanshu: '炎术',
    mage_yanshu_info: '你出场时，造成X点火焰伤害，随机分配给敌方随从，X为己方主将装备区内的牌数',
  },
}
