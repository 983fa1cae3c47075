export const chess_xingtian: Character = {
  entry: ['male', 'qun', 99, ['boss_moyan', 'wushuang'], ['boss', 'chessboss']],
  skills: {
    boss_moyan: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      unique: true,
      content: [
        ({ event, player }) => void (event.targets = game.filterPlayer().sortBySeat(player)),
        ({ event, targets }) => {
          const unit = targets.shift()
          if (!unit) return
          if (unit.isIn()) unit.damage('fire')
          event.redo()
        },
      ],
    },
  },
  texts: { chess_xingtian: '刑天', boss_moyan: '魔焰', boss_moyan_info: '锁定技，结束阶段，你对包括自己在内的所有角色各造成1点火焰伤害。' },
}
