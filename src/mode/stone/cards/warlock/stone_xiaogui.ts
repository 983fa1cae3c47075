export const stone_xiaogui: Character = {
  entry: ['male', 'qun', 1, [], ['minskin', 'stone', 'stonehidden'], [1, 1]],
  texts: { stone_xiaogui: '小鬼' },
}
