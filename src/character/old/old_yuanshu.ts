export const old_yuanshu: Character = {
  entry: ['male', 'qun', 4, ['yongsi', 'weidi']],
  texts: { old_yuanshu: '旧袁术' },
}
