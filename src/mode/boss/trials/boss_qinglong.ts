export const boss_qinglong: Character = {
  entry: ['male', 'shen', 4, ['boss_shenyi', 'releiji', 'boss_qingmu2'], ['wu', 'hiddenboss', 'bossallowed']],
  texts: { boss_qinglong: '青龙' },
}
