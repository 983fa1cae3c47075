export const old_maliang: Character = {
  entry: ['male', 'shu', 3, ['xiemu', 'naman']],
  texts: { old_maliang: '旧马良' },
}
