export const stone_mengmaren: Character = {
  entry: ['male', 'qun', 3, ['warrior_chuanci'], ['minskin', 'stone'], [4, 4, 'warrior']],
  skills: {
    warrior_chuanci: {
      unique: true,
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: (event, player) =>
        event.player.isMin() &&
        event.player.side !== player.side &&
        event.getParent().name !== 'warrior_chuanci' &&
        event.player.getMates().length,
      content: [
        ({ player, trigger }) => {
          const next = trigger.player.getMates().randomGet()
          player.line(next, 'green')
          next.damage(trigger.num)
        },
      ],
    },
  },
  texts: {
    stone_mengmaren: '猛犸人',
    warrior_chuanci: '穿刺',
    warrior_chuanci_info: '每当你对一名敌方随从造成伤害，对另一名随机敌方随从造成等量的伤害',
  },
}
