export const swd_yuli: Character = {
  entry: ['female', 'wu', 3, ['lingxin', 'tianxiang']],
  pairs: ['swd_chunyuheng'],
  intro: '水泽之畔的灵秀女子，心思澄澈，遍体生香。她与淳于恒相知相许，纵然阴阳阻隔，情意也不曾稍减。',
  skills: {
    lingxin: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      content: [
        ({ event, player }) => {
          event.takeTop(3)
          player.showCards(event.cards)
        },
        ({ player, cards }) => {
          const hearts = cards.filter((card) => get.suit(card) === 'heart')
          for (const card of cards) if (!hearts.includes(card)) card.discard()
          if (!hearts.length) return
          game.delay(0, 1000)
          player.gain(hearts, 'gain2')
        },
      ],
      ai: { result: { target: 2 } },
    },
  },
  texts: {
    swd_yuli: '玉澧',
    lingxin: '灵心',
    lingxin_info: '结束阶段，你可以亮出牌堆顶的三张牌，获得其中的红桃牌。',
  },
}
