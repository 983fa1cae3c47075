export const yuanshao: Character = {
  entry: ['male', 'qun', 4, ['luanji', 'xueyi'], ['zhu']],
  texts: {},
}
