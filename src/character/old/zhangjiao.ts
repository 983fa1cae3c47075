export const zhangjiao: Character = {
  entry: ['male', 'qun', 3, ['leiji', 'guidao', 'huangtian'], ['zhu']],
  texts: {},
}
