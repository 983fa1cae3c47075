export const chess_xingtian: Character = {
  entry: ['male', 'qun', 99, ['boss_moyan', 'wushuang'], ['boss', 'chessboss']],
  skills: {
    boss_moyan: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      unique: true,
      content: [({ player }) => player.oneByOne(game.filterPlayer(), (unit) => unit.damage('fire'))],
    },
  },
  texts: { chess_xingtian: '刑天', boss_moyan: '魔焰', boss_moyan_info: '锁定技，结束阶段，你对包括自己在内的所有角色各造成1点火焰伤害。' },
}
