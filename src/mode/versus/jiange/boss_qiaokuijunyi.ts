export const boss_qiaokuijunyi: Character = {
  entry: ['male', 'wei', 4, ['boss_huodi', 'boss_jueji'], ['jiangeboss', 'hiddenboss', 'bossallowed'], 'wei'],
  skills: {
    boss_huodi: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat.isFriendOf(player) && seat.isTurnedOver()),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, player, target) => target.isEnemyOf(player),
            ai: (target, player) => (target.isTurnedOver() ? 0 : -get.attitude(player, target)),
          }),
        ({ target }) => target.turnOver(),
      ],
      ai: { expose: 0.2 },
    },
    boss_jueji: {
      audio: 2,
      trigger: { global: 'phaseDrawBegin' },
      filter: ({ player: drawer, num }, player) => drawer.isEnemyOf(player) && drawer.isDamaged() && num > 0,
      logTarget: 'player',
      content: [
        ({ player, trigger }) => {
          player.line(trigger.player, 'green')
          trigger.num--
        },
      ],
      ai: { expose: 0.2, threaten: 1.4 },
    },
  },
  texts: {
    boss_qiaokuijunyi: '巧魁儁乂',
    boss_huodi: '惑敌',
    boss_huodi_info: '结束阶段，若有武将牌背面朝上的己方角色，你可以令一名敌方角色将其身份牌翻面',
    boss_jueji: '绝汲',
    boss_jueji_info: '敌方角色摸牌阶段，若其已受伤，你可以令其少摸一张牌',
  },
}
