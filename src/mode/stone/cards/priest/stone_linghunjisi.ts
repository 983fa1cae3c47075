export const stone_linghunjisi: Character = {
  entry: ['female', 'qun', 4, ['priest_hunwu'], ['minskin', 'stone'], [4, 2, 'priest']],
  skills: {
    priest_hunwu: { unique: true },
  },
  texts: {
    stone_linghunjisi: '灵魂祭司',
    priest_hunwu: '魂舞',
    priest_hunwu_info: '己方牧师的职业技能和法术的治疗效果改为令目标失去等量的体力',
  },
}
