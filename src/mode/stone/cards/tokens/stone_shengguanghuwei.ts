export const stone_shengguanghuwei: Character = {
  entry: ['female', 'qun', 2, ['priest_shengguang'], ['minskin', 'stone', 'stonehidden'], [1, 1]],
  texts: { stone_shengguanghuwei: '圣光护卫' },
}
