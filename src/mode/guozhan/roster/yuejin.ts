export const gz_yuejin: Character = {
  entry: ['male', 'wei', 4, ['gzxiaoguo']],
  skills: {
    gzxiaoguo: { inherit: 'xiaoguo', $draws: false },
  },
  texts: {
    gz_yuejin: '乐进',
    gzxiaoguo: '骁果',
    gzxiaoguo_info: '其他角色的结束阶段，你可以弃置一张基本牌，令该角色选择一项：1.弃置一张装备牌；2.受到你造成的1点伤害。',
  },
}
