export const stone_jingyingweishi: Character = {
  entry: ['male', 'qun', 3, ['stone_chongfeng'], ['minskin', 'stone'], [4, 3, 'warrior']],
  texts: { stone_jingyingweishi: '精英卫士' },
}
