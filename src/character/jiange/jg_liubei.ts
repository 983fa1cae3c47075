export const jg_liubei: Character = {
  entry: ['male', 'shu', 4, ['jizhen', 'lingfeng']],
  skills: {
    jizhen: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.isDamaged()),
      content: [
        ({ player }) => player.askTarget({ count: [1, 2], filter: (_card, player, target) => target !== player && target.isDamaged() }),
        ({ targets }) => game.asyncDraw(targets),
      ],
      ai: { expose: 0.3, threaten: 1.3 },
    },
    lingfeng: {
      trigger: { player: 'phaseDrawBefore' },
      check: (_event, player) => game.hasPlayer((seat) => seat !== player && get.attitude(player, seat) < 0),
      content: [
        ({ event, player, trigger }) => {
          trigger.cancel()
          event.takeTop(2)
          player.showCards(event.cards)
        },
        ({ event, player, cards: [one, other] }) => {
          if (!other || get.color(one) === get.color(other)) return event.goto(3)
          player
            .chooseTarget('是否弃置一名角色一张牌？', (_card, player, target) => target !== player && target.countCards('he') > 0)
            .set('ai', (target) => -get.attitude(_status.event.player, target))
        },
        ({ player, result }) => {
          if (result.bool) player.discardPlayerCard(result.targets[0], 'he', true)
        },
        ({ player, cards }) => {
          player.gain(cards, 'draw2')
          game.delay()
        },
      ],
      ai: { threaten: 1.1 },
    },
  },
  texts: {
    jg_liubei: '烈帝玄德',
    jizhen: '激阵',
    jizhen_info: '结束阶段，你可以令至多两名已受伤的其他角色各摸一张牌。',
    lingfeng: '灵锋',
    lingfeng_info: '摸牌阶段，你可以改为亮出并获得牌堆顶的两张牌；若颜色不同，你可以弃置一名其他角色的一张牌。',
  },
}
