export const stone_aomishouwei: Character = {
  entry: ['female', 'qun', 1, ['biyue'], ['minskin', 'stone'], [2, 2]],
  texts: { stone_aomishouwei: '奥秘守卫' },
}
