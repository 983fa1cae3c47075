export const stone_shurenx: Character = {
  entry: ['none', 'wu', 2, [], ['minskin', 'stone', 'stonehidden'], [2, 2]],
  texts: { stone_shurenx: '树人' },
}
