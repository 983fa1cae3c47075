export const stone_shumiao: Character = {
  entry: ['none', 'wu', 1, [], ['minskin', 'stone', 'stonehidden'], [1, 1]],
  texts: { stone_shumiao: '树苗' },
}
