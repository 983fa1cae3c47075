export const lusu: Character = {
  entry: ['male', 'wu', 3, ['haoshi', 'dimeng']],
  texts: {},
}
