export const old_caoxiu: Character = {
  entry: ['male', 'wei', 4, ['taoxi']],
  texts: { old_caoxiu: '旧曹休' },
}
