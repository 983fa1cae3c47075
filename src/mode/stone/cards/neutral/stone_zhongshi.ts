export const stone_zhongshi: Character = {
  entry: ['male', 'wei', 1, ['stone_zhongshi1'], ['minskin', 'stone'], [1, 2]],
  skills: {
    stone_zhongshi1: { unique: true, inherit: 'paladin_chidun' },
  },
  texts: { stone_zhongshi: '中士', stone_zhongshi1: '叫嚣', stone_zhongshi1_info: '你出场时，己方主将可以弃置一名敌方随从的所有牌' },
}
