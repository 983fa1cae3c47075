export const stone_zongxiong: Character = {
  entry: ['male', 'shu', 4, ['chaofeng'], ['minskin', 'stone'], [4, 2, 'druid']],
  texts: { stone_zongxiong: '棕熊' },
}
