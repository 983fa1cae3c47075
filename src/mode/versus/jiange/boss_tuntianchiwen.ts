export const boss_tuntianchiwen: Character = {
  entry: ['male', 'wei', 5, ['boss_jiguan', 'boss_tanshi', 'boss_tunshi'], ['jiangemech', 'hiddenboss', 'bossallowed'], 'wei'],
  skills: {
    boss_tanshi: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [({ player }) => player.chooseToDiscard('h', true)],
    },
    boss_tunshi: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat.isEnemyOf(player) && seat.countCards('h') > player.countCards('h')),
      content: [
        ({ player }) => {
          const targets = game
            .filterPlayer((seat) => seat.isEnemyOf(player) && seat.countCards('h') > player.countCards('h'))
            .sortBySeat(player)
          player.line(targets, 'thunder')
          for (const target of targets) target.damage('thunder')
        },
      ],
    },
  },
  texts: {
    boss_tuntianchiwen: '吞天螭吻',
    boss_tanshi: '贪食',
    boss_tanshi_info: '锁定技，结束阶段开始时，你须弃置一张手牌',
    boss_tunshi: '吞噬',
    boss_tunshi_info: '锁定技，准备阶段，你对所有手牌数量大于你的敌方角色造成1点伤害',
  },
}
