export const old_zhonghui: Character = {
  entry: ['male', 'wei', 3, ['zzhenggong', 'zquanji', 'zbaijiang']],
  texts: {},
}
