export const stone_misha: Character = {
  entry: ['male', 'shu', 3, ['chaofeng'], ['minskin', 'stone'], [3, 3, 'hunter']],
  texts: { stone_misha: '米莎' },
}
