export const gw_lanbote: Character = {
  entry: ['male', 'qun', 4, ['gwlangshi']],
  skills: {
    gwlangshi: {
      trigger: { source: 'damageEnd' },
      direct: true,
      among: ({ player: victim }, player) => game.filterPlayer((seat) => seat !== player && seat !== victim && seat.hp >= victim.hp),
      filter: (event) => event.getParent().name !== 'gwlangshi',
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => get.damageEffect(target, player, player),
          }),
        ({ target }) => target.damage(),
      ],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    gw_lanbote: '兰伯特',
    gwlangshi: '狼噬',
    gwlangshi_info: '当你不因此技能造成伤害后，你可以对另一名体力值不小于受伤角色的其他角色造成1点伤害。',
  },
}
