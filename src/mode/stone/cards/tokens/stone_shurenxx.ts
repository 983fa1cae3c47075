export const stone_shurenxx: Character = {
  entry: ['none', 'wu', 2, ['chaofeng'], ['minskin', 'stone', 'stonehidden'], [2, 2]],
  texts: { stone_shurenxx: '嘲讽树人' },
}
