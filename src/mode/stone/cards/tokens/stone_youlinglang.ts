export const stone_youlinglang: Character = {
  entry: ['none', 'qun', 2, ['chaofeng'], ['minskin', 'stone', 'stonehidden'], [2, 2]],
  texts: { stone_youlinglang: '幽灵狼' },
}
