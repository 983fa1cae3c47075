import { boss_chi } from '../../boss/underworld/boss_chi.ts'

export const boss_fudibian: Character = {
  entry: ['male', 'wei', 4, ['boss_jiguan', 'boss_didongjg'], ['jiangemech', 'hiddenboss', 'bossallowed'], 'wei'],
  skills: { boss_didongjg: boss_chi.skills!.boss_didong },
  texts: {
    boss_fudibian: '缚地狴犴',
    boss_didongjg: '地动',
    boss_didongjg_info: '结束阶段，你可以选择一名敌方角色将其武将牌翻面',
  },
}
