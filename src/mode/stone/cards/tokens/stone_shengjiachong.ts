export const stone_shengjiachong: Character = {
  entry: ['none', 'qun', 1, ['chaofeng'], ['minskin', 'stone', 'stonehidden'], [1, 1]],
  texts: { stone_shengjiachong: '圣甲虫' },
}
