export const stone_diyuhuox: Character = {
  entry: ['male', 'qun', 2, [], ['minskin', 'stone', 'stonehidden'], [2, 2, 'warlock']],
  texts: { stone_diyuhuox: '地狱火' },
}
