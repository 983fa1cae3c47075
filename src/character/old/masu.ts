export const masu: Character = {
  entry: ['male', 'shu', 3, ['xinzhan', 'huilei']],
  texts: {},
}
