export const boss_liedixuande: Character = {
  entry: ['male', 'shu', 5, ['boss_lingfeng', 'boss_jizhen'], ['jiangeboss', 'hiddenboss', 'bossallowed'], 'shu'],
  skills: {
    boss_lingfeng: {
      audio: 2,
      trigger: { player: 'phaseDrawBefore' },
      content: [
        ({ event, player, trigger }) => {
          trigger.cancel()
          event.takeTop(2)
          player.showCards(event.cards)
        },
        ({ event, player, cards }) => {
          if (new Set(cards.map((card) => get.color(card))).size < 2) return event.goto(3)
          player
            .chooseTarget('是否令一名敌方角色失去1点体力？', (_card, player, target) => target.isEnemyOf(player))
            .set('ai', (target) => -get.attitude(_status.event.player, target))
        },
        ({ player, result }) => {
          if (!result.bool) return
          player.line(result.targets, 'green')
          result.targets[0].loseHp()
        },
        ({ player, cards }) => {
          player.gain(cards, 'draw2')
          game.delay()
        },
      ],
      ai: { threaten: 1.4 },
    },
    boss_jizhen: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat.isFriendOf(player) && seat.isDamaged()),
      content: [
        ({ player }) => {
          const hurt = game.filterPlayer((seat) => seat.isFriendOf(player) && seat.isDamaged())
          player.line(hurt, 'green')
          game.asyncDraw(hurt)
        },
      ],
      ai: { threaten: 1.4 },
    },
  },
  texts: {
    boss_liedixuande: '烈帝玄德',
    boss_lingfeng: '灵锋',
    boss_lingfeng_info: '摸牌阶段，你可以改为亮出牌堆顶的两张牌，然后获得之，若这些牌的颜色不同，你令一名敌方角色失去1点体力',
    boss_jizhen: '激阵',
    boss_jizhen_info: '锁定技，结束阶段，你令所有已受伤的己方角色摸一张牌',
  },
}
