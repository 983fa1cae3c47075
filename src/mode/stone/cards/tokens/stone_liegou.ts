export const stone_liegou: Character = {
  entry: ['none', 'qun', 1, ['stone_chongfeng'], ['minskin', 'stone', 'stonehidden'], [1, 2]],
  texts: { stone_liegou: '猎狗' },
}
