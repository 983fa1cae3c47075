export const boss_yunpingqinglong: Character = {
  entry: ['male', 'shu', 4, ['boss_jiguan', 'boss_mojianjg'], ['jiangemech', 'hiddenboss', 'bossallowed'], 'shu'],
  skills: {
    boss_mojianjg: {
      trigger: { player: 'phaseUseBegin' },
      filter: (_event, player) => game.hasPlayer((seat) => seat.isEnemyOf(player) && player.canUse('wanjian', seat)),
      content: [
        ({ player }) =>
          player.useCard(
            { name: 'wanjian' },
            game.filterPlayer((seat) => seat.isEnemyOf(player) && player.canUse('wanjian', seat)).sortBySeat(player),
          ),
      ],
      ai: { threaten: 1.8 },
    },
  },
  texts: {
    boss_yunpingqinglong: '云屏青龙',
    boss_mojianjg: '魔箭',
    boss_mojianjg_info: '出牌阶段开始时，你可以对所有敌方角色使用一张万箭齐发',
  },
}
