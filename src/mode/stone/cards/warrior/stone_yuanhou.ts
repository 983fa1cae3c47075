export const stone_yuanhou: Character = {
  entry: ['male', 'qun', 2, ['chaofeng'], ['minskin', 'stone'], [2, 3, 'warrior']],
  texts: { stone_yuanhou: '猿猴' },
}
