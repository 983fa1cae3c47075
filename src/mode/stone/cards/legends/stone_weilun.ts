export const stone_weilun: Character = {
  entry: ['male', 'qun', 4, ['stone_shenyou'], ['minskin', 'stone', 'stonehidden', 'stonelegend_priest'], [6, 6]],
  skills: {
    stone_shenyou: { ai: { threaten: 1.6 } },
  },
  texts: { stone_weilun: '维纶', stone_shenyou: '神佑', stone_shenyou_info: '己方牧师的职业技能和法术的治疗效果翻倍' },
}
