export const stone_tuteng1: Character = {
  entry: ['none', 'qun', 2, ['shaman_tuteng', 'chaofeng'], ['minskin', 'stone', 'stonehidden'], [2, 0]],
  texts: { stone_tuteng1: '石爪图腾' },
}
