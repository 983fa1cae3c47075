export const old_xusheng: Character = {
  entry: ['male', 'wu', 4, ['pojun']],
  texts: { old_xusheng: '旧徐盛' },
}
