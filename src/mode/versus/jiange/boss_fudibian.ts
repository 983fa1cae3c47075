export const boss_fudibian: Character = {
  entry: ['male', 'wei', 4, ['boss_jiguan', 'boss_didongjg'], ['jiangemech', 'hiddenboss', 'bossallowed'], 'wei'],
  skills: {
    boss_didongjg: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, player, target) => target.isEnemyOf(player),
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              if (target.isTurnedOver()) return attitude > 0 ? attitude + 5 : -1
              return (player.isTurnedOver() ? 5 : 0) - attitude
            },
          }),
        ({ target }) => target.turnOver(),
      ],
      ai: { threaten: 1.7 },
    },
  },
  texts: {
    boss_fudibian: '缚地狴犴',
    boss_didongjg: '地动',
    boss_didongjg_info: '结束阶段，你可以选择一名敌方角色将其武将牌翻面',
  },
}
