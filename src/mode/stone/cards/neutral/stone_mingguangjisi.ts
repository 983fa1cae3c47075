export const stone_mingguangjisi: Character = {
  entry: ['female', 'wu', 2, ['shushen'], ['minskin', 'stone'], [2, 1]],
  texts: { stone_mingguangjisi: '明光祭司' },
}
