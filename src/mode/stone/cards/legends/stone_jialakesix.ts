export const stone_jialakesix: Character = {
  entry: ['male', 'qun', 6, ['stone_lianyu'], ['stonehidden', 'stonespecial']],
  skills: {
    stone_lianyu: {
      unique: true,
      mark: true,
      intro: { content: (bonus: number = 0) => `地狱火的初始手牌数和体力值为${bonus + 2}` },
      ai: { threaten: (_player, target) => 1 + (target.storage.stone_lianyu ?? 0) },
    },
  },
  texts: { stone_jialakesix: '加拉克斯', stone_lianyu: '炼狱', stone_lianyu_info: '你的职业技能改为召唤一个地狱火' },
}
