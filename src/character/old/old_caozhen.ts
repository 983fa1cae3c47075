export const old_caozhen: Character = {
  entry: ['male', 'wei', 4, ['sidi']],
  texts: { old_caozhen: '旧曹真' },
}
