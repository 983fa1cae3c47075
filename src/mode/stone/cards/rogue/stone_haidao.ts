export const stone_haidao: Character = {
  entry: ['male', 'qun', 1, [], ['minskin', 'stone', 'stonehidden'], [1, 2, 'rogue']],
  texts: { stone_haidao: '海盗' },
}
