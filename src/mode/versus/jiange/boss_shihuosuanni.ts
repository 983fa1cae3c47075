export const boss_shihuosuanni: Character = {
  entry: ['male', 'wei', 3, ['boss_jiguan', 'boss_lianyujg'], ['jiangemech', 'hiddenboss', 'bossallowed'], 'wei'],
  skills: {
    boss_lianyujg: {
      unique: true,
      trigger: { player: 'phaseEnd' },
      content: [
        ({ player }) => {
          const targets = game.filterPlayer((seat) => seat.isEnemyOf(player)).sortBySeat(player)
          player.line(targets, 'fire')
          for (const target of targets) target.damage('fire')
        },
      ],
      ai: { threaten: 2 },
    },
  },
  texts: {
    boss_shihuosuanni: '食火狻猊',
    boss_lianyujg: '炼狱',
    boss_lianyujg_info: '结束阶段，你可以对所有敌方角色造成1点火焰伤害',
  },
}
