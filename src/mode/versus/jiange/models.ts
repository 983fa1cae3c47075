/** The characters whose biographies the heroes use. */
export const MODELS = {
  boss_liedixuande: 'liubei',
  boss_gongshenyueying: 'huangyueying',
  boss_tianhoukongming: 'shen_zhugeliang',
  boss_yuhuoshiyuan: 'pangtong',
  boss_qiaokuijunyi: 'zhanghe',
  boss_jiarenzidan: 'caozhen',
  boss_duanyuzhongda: 'simayi',
  boss_juechenmiaocai: 'xiahouyuan',
}
