export const xushu: Character = {
  entry: ['male', 'shu', 3, ['wuyan', 'jujian']],
  texts: {},
}
