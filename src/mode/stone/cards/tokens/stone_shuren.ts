export const stone_shuren: Character = {
  entry: ['none', 'wu', 2, ['stone_chongfeng', 'stone_zibao'], ['minskin', 'stone', 'stonehidden'], [2, 2]],
  texts: { stone_shuren: '自爆树人' },
}
