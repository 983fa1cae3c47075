export const hs_lreno: Character = {
  entry: ['male', 'shu', 4, ['tanmi']],
  intro: '自称考古学家的寻宝人。他踩中过每一个陷阱，却总能在两手空空的时候时来运转。',
  skills: {
    tanmi: {
      trigger: { global: 'phaseEnd' },
      frequent: true,
      filter: (event, player) => event.player !== player && !player.countCards('h'),
      content: [
        ({ player }) => player.draw(2),
        ({ player }) => player.chooseToUse('探秘：你可以使用一张牌').orEnd(),
        ({ player }) => player.chooseToUse('探秘：你可以再使用一张牌'),
      ],
      ai: { noh: true, skillTagFilter: (player) => player.countCards('h') === 1 },
    },
    tanbao_old: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => {
        const types = player.getCards('h').map((card) => get.type(card, 'trick'))
        return player.isDamaged() && types.length > 0 && new Set(types).size === types.length
      },
      content: [
        ({ player }) => {
          player.showHandcards()
          player.recover(player.countCards('h'))
        },
      ],
      ai: { order: 10, result: { player: 1 } },
    },
    tanbao_old2: {
      enable: 'phaseUse',
      usable: 10,
      filter: (_event, player) => player.countCards('he') >= 3,
      position: 'he',
      filterCard: true,
      selectCard: 3,
      check: (card) => (_status.event.player.hp === 1 ? 7 : 6) - get.value(card),
      content: [
        ({ event, player }) => {
          event.takeTop(3)
          if (!event.isMine()) player.showCards(event.cards)
        },
        ({ player, cards }) =>
          player
            .chooseCardButton(cards, true, [1, 3], '获得任意张类别不同的牌')
            .set('filterButton', ({ link }) =>
              ui.selected.buttons.every((other) => get.type(other.link, 'trick') !== get.type(link, 'trick')),
            )
            .orEnd(),
        ({ player, cards, result }) => {
          player.gain(result.links, 'gain2')
          for (const card of cards) if (!result.links.includes(card)) card.discard()
          if (new Set(cards.map((card) => get.type(card, 'trick'))).size === 3 && player.isDamaged())
            player.recover(player.maxHp - player.hp)
        },
      ],
      ai: { order: 5, result: { player: 1 } },
    },
  },
  texts: {
    hs_lreno: '雷诺',
    tanmi: '探秘',
    tanmi_info: '其他角色的结束阶段，若你没有手牌，你可以摸两张牌，然后可以使用至多两张牌。',
    tanbao_old: '探宝',
    tanbao_old_info: '出牌阶段限一次，若你已受伤且手牌的类别各不相同，你可以展示手牌，回复等同于手牌数的体力。',
  },
}
