export const boss_lingjiaxuanwu: Character = {
  entry: ['male', 'shu', 5, ['boss_jiguan', 'yizhong', 'boss_lingyu'], ['jiangemech', 'hiddenboss', 'bossallowed'], 'shu'],
  skills: {
    boss_lingyu: {
      trigger: { player: 'phaseEnd' },
      check: (_event, player) => {
        const needy = game.filterPlayer(
          (seat) => seat.isFriendOf(player) && seat.isDamaged() && get.recoverEffect(seat, player, player) > 0,
        )
        return player.isTurnedOver() || needy.length > 1 || needy.some(({ hp }) => hp === 1)
      },
      content: [
        ({ player }) => player.turnOver(),
        ({ player }) => {
          const hurt = game.filterPlayer((seat) => seat.isFriendOf(player) && seat.isDamaged())
          player.line(hurt, 'green')
          for (const seat of hurt) seat.recover()
        },
      ],
      ai: { threaten: 1.5, effect: { target: (card) => (card.name === 'guiyoujie' ? [0, 1] : undefined) } },
    },
  },
  texts: {
    boss_lingjiaxuanwu: '灵甲玄武',
    boss_lingyu: '灵愈',
    boss_lingyu_info: '结束阶段，你可以将自己的武将牌翻面，然后令所有已受伤的己方其他角色回复1点体力',
  },
}
