export const stone_baohuzhishu: Character = {
  entry: ['male', 'qun', 6, ['chaofeng'], ['minskin', 'stone'], [6, 4, 'druid']],
  texts: { stone_baohuzhishu: '保护之树' },
}
