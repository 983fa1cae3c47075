export const stone_jujishou: Character = {
  entry: ['male', 'qun', 2, ['hunter_juji'], ['minskin', 'stone'], [2, 2, 'hunter']],
  skills: {
    hunter_juji: { unique: true },
  },
  texts: { stone_jujishou: '狙击手', hunter_juji: '狙击', hunter_juji_info: '己方猎人的职业技能可以指定任意其他角色为目标' },
}
