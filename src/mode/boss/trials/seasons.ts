/** The four trials, as entries in the list of bosses. */
import { createMultiStageBoss } from '../stages.ts'

const note = '每通过一关，游戏轮数清零，阵亡角色复活，所有角色重置武将和区域内的牌，并获得4-X张起始手牌，X为阵亡角色数'

const createTrial = (season: string, title: string, colour: string, first: string, stages: string[]): Character =>
  createMultiStageBoss({ id: `boss_${season}shilian`, title, colour, skill: 'boss_' + season, first: [first], stages, note })

export const boss_qingmushilian = createTrial('qingmu', '春之试炼', 'wu', 'boss_qinglong', [
  '青龙',
  '木神勾芒、树精',
  '太昊、木神勾芒、树精',
])
export const boss_chiyanshilian = createTrial('chiyan', '夏之试炼', 'zhu', 'boss_zhuque', [
  '朱雀',
  '火神祝融、焰灵',
  '炎帝、火神祝融、焰灵',
])
export const boss_baimangshilian = createTrial('baimang', '秋之试炼', 'qun', 'boss_baihu', [
  '白虎',
  '金神蓐收、明刑柱',
  '少昊、金神蓐收、明刑柱',
])
export const boss_xuanlinshilian = createTrial('xuanlin', '冬之试炼', 'wei', 'boss_xuanwu', [
  '玄武',
  '水神玄冥、水神共工',
  '颛顼、水神玄冥、水神共工',
])
