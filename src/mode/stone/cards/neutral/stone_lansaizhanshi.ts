export const stone_lansaizhanshi: Character = {
  entry: ['male', 'shu', 1, ['stone_chongfeng'], ['minskin', 'stone'], [1, 2]],
  texts: { stone_lansaizhanshi: '蓝腮战士' },
}
