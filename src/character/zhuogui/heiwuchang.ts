export const heiwuchang: Character = {
  entry: ['male', 'qun', 3, ['suoling', 'xixing']],
  skills: {
    suoling: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.isLinked() || game.hasPlayer((seat) => seat !== player && !seat.isLinked()),
      content: [
        ({ player }) => {
          for (const seat of game.filterPlayer().sortBySeat(player)) seat.link(seat !== player)
        },
      ],
    },
    xixing: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      selectCard: 3,
      complexCard: true,
      filterCard: (card) => ui.selected.cards.every((chosen) => get.type(chosen) !== get.type(card)),
      filterTarget: (_card, player, target) => target !== player,
      check: (card) => (_status.event.player.isHealthy() ? 5 : 10) - get.value(card),
      content: [
        ({ player, target }) => {
          target.damage()
          player.recover()
        },
      ],
      ai: { order: 9.5, expose: 0.2, result: { target: (player, target) => get.damageEffect(target, player, target) } },
    },
  },
  texts: {
    heiwuchang: '黑无常',
    suoling: '索令',
    suoling_info: '锁定技，结束阶段，你重置，然后所有其他角色横置。',
    xixing: '吸星',
    xixing_info: '出牌阶段限一次，你可以弃置三张类别各不相同的牌（延时锦囊单算一类），对一名其他角色造成1点伤害，然后回复1点体力。',
  },
}
