export const stone_wuyi: Character = {
  entry: ['male', 'qun', 1, ['jijiu'], ['minskin', 'stone'], [2, 2]],
  texts: { stone_wuyi: '巫医' },
}
