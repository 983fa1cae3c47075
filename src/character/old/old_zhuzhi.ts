export const old_zhuzhi: Character = {
  entry: ['male', 'wu', 4, ['anguo']],
  texts: { old_zhuzhi: '旧朱治' },
}
