export const stone_xinbing: Character = {
  entry: ['none', 'qun', 2, [], ['minskin', 'stone', 'stonehidden'], [2, 0]],
  texts: { stone_xinbing: '新兵' },
}
