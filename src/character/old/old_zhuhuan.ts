export const old_zhuhuan: Character = {
  entry: ['male', 'wu', 4, ['youdi']],
  texts: { old_zhuhuan: '旧朱桓' },
}
