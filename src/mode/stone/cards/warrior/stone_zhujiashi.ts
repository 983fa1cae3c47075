export const stone_zhujiashi: Character = {
  entry: ['male', 'qun', 2, ['warrior_zhujia'], ['minskin', 'stone'], [2, 1, 'warrior']],
  skills: {
    warrior_zhujia: {
      unique: true,
      trigger: { player: 'damageEnd' },
      forced: true,
      content: [({ player }) => player.getLeader().changeHujia(1)],
    },
  },
  texts: { stone_zhujiashi: '铸甲师', warrior_zhujia: '铸甲', warrior_zhujia_info: '每当你受到伤害，己方主将获得一点护甲' },
}
