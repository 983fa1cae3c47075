export const stone_huofu: Character = {
  entry: ['male', 'qun', 2, ['stone_chongfeng'], ['minskin', 'stone'], [3, 4, 'hunter']],
  texts: { stone_huofu: '霍弗' },
}
