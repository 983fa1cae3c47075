export const hs_fachaotuteng: Character = {
  entry: ['male', 'wei', 3, ['xiyong']],
  skills: {
    xiyong: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      content: [
        ({ player }) => player.draw(),
        ({ event, player, result }) => {
          const [card] = Array.isArray(result) ? result : []
          if (card && player.getCards('h').includes(card) && lib.filter.cardEnabled(card, player)) player.offerUse(card).orEnd()
          else event.finish()
        },
        ({ player }) => player.draw(),
      ],
      ai: { threaten: 1.6 },
    },
  },
  texts: {
    hs_fachaotuteng: '法潮图腾',
    xiyong: '汐涌',
    xiyong_info: '结束阶段，你可以摸一张牌并可以使用之，若你使用了此牌，你再摸一张牌。',
  },
}
