export const yujin: Character = {
  entry: ['male', 'wei', 4, ['yizhong']],
  texts: {},
}
