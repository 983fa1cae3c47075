export const old_zhuran: Character = {
  entry: ['male', 'wu', 4, ['olddanshou']],
  texts: { old_zhuran: '旧朱然' },
}
