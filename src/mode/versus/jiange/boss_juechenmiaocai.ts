export const boss_juechenmiaocai: Character = {
  entry: ['male', 'wei', 4, ['boss_chuanyun', 'boss_leili', 'boss_fengxing'], ['jiangeboss', 'hiddenboss', 'bossallowed'], 'wei'],
  skills: {
    boss_chuanyun: {
      audio: true,
      trigger: { player: 'phaseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat.hp > player.hp),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => get.damageEffect(target, player, player),
          }),
        ({ target }) => target.damage(),
      ],
    },
    boss_leili: {
      audio: 2,
      trigger: { source: 'damageEnd' },
      direct: true,
      among: (event, player) => game.filterPlayer((seat) => seat.isEnemyOf(player) && seat !== event.player),
      filter: ({ card }) => card?.name === 'sha',
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => get.damageEffect(target, player, player, 'thunder'),
            line: 'thunder',
          }),
        ({ target }) => target.damage('thunder'),
      ],
      ai: { expose: 0.2, threaten: 1.3 },
    },
    boss_fengxing: {
      audio: true,
      trigger: { player: 'phaseBegin' },
      direct: true,
      content: [({ player }) => player.askUse({ name: 'sha' }, { among: game.filterPlayer((seat) => seat.isEnemyOf(player)) })],
      ai: { expose: 0.2, threaten: 1.3 },
    },
  },
  texts: {
    boss_juechenmiaocai: '绝尘妙才',
    boss_chuanyun: '穿云',
    boss_chuanyun_info: '结束阶段，你可以对体力比你多的一名其他角色造成1点伤害',
    boss_leili: '雷厉',
    boss_leili_info: '每当你的[杀]造成伤害后，你可以对另一名敌方角色造成1点雷电伤害',
    boss_fengxing: '风行',
    boss_fengxing_info: '准备阶段，你可以选择一名敌方角色，若如此做，视为对其使用了一张[杀]',
  },
}
