export const boss_dongzhuo: Character = {
  entry: ['male', 'shen', 20, ['jiuchi', 'boss_qiangzheng', 'boss_baolin'], ['qun', 'boss', 'bossallowed'], 'shu'],
  skills: { boss_baolin: { inherit: 'juece' } },
  texts: { boss_dongzhuo: '乱世魔王', boss_baolin: '暴凌' },
}
