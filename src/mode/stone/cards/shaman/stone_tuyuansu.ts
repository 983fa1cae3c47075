export const stone_tuyuansu: Character = {
  entry: ['male', 'qun', 5, ['chaofeng'], ['minskin', 'stone'], [5, 4, 'shaman']],
  texts: { stone_tuyuansu: '土元素' },
}
