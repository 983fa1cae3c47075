export const stone_xiaojingling: Character = {
  entry: ['none', 'qun', 1, ['xuying'], ['minskin', 'stone', 'stonehidden'], [1, 1]],
  texts: { stone_xiaojingling: '小精灵' },
}
