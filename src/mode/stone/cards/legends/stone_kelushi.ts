export const stone_kelushi: Character = {
  entry: ['male', 'qun', 5, ['stone_chongfeng'], ['minskin', 'stone', 'stonehidden', 'stonelegend_hunter'], [6, 5]],
  texts: { stone_kelushi: '克鲁什' },
}
