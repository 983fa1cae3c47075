export const stone_xukongxingzhe: Character = {
  entry: ['male', 'qun', 2, ['chaofeng'], ['minskin', 'stone'], [1, 1, 'warlock']],
  texts: { stone_xukongxingzhe: '虚空行者' },
}
