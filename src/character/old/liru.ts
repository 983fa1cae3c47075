export const liru: Character = {
  entry: ['male', 'qun', 3, ['juece', 'mieji', 'fencheng']],
  texts: {},
}
