export const swd_duopeng: Character = {
  entry: ['male', 'wu', 3, ['luanji', 'reyingzi']],
  intro: '疾鹏的后辈，一只爱说大话的鸟妖，自称通晓天下之事。打起架来羽箭乱飞，倒也颇能唬人。',
  texts: {
    swd_duopeng: '多鹏',
  },
}
