export const fazheng: Character = {
  entry: ['male', 'shu', 3, ['enyuan', 'xuanhuo']],
  texts: {},
}
