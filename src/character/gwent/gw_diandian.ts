export const gw_diandian: Character = {
  entry: ['male', 'wu', 3, ['gwhuanbi']],
  skills: {
    gwhuanbi: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he') > 0,
      filterCard: true,
      position: 'he',
      check: (card) => 8 - get.value(card),
      content: [
        ({ player }) =>
          player
            .chooseNewCard(
              get
                .typeCard('gwmaoxian')
                .filter((name) => name !== 'gwmaoxian_dagong' || lib.card.gw_ciguhanshuang)
                .randomGets(3),
              { prompt: '选择一张冒险牌', forced: true, arrival: 'gain2' },
            )
            .orEnd(),
        ({ event, player, result }) => {
          const seat = game.filterPlayer((other) => other !== player && other.countCards('h') > 0).randomGet()
          if (!seat) return event.finish()
          event.target = seat
          event.cards = result.cards
          seat
            .chooseCard(`是否交给${get.translation(player)}一张手牌并获得冒险牌？`)
            .set('promptx', [result.cards])
            .set('$price', get.attitude(seat, player) > 0 ? 11 : 7)
            .set('ai', (card) => _status.event.$price - get.value(card))
            .orEnd()
        },
        ({ player, target, cards, result }) => {
          target.line(player, 'green')
          target.give(result.cards, player)
          target.gainNew(cards)
        },
      ],
      ai: { order: 8, result: { player: 1 } },
    },
  },
  texts: {
    gw_diandian: '店店',
    gwhuanbi: '幻笔',
    gwhuanbi_info:
      '出牌阶段限一次，你可以弃置一张牌，从三张随机冒险牌中选择一张获得；然后随机一名有手牌的其他角色可以交给你一张手牌，获得一张同样的冒险牌。',
  },
}
