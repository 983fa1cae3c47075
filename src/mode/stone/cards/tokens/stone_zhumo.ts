export const stone_zhumo: Character = {
  entry: ['none', 'qun', 2, [], ['minskin', 'stone', 'stonehidden'], [2, 2]],
  texts: { stone_zhumo: '蛛魔' },
}
