/** The name of 新黄月英 is in `refresh/index.ts`, with the other revised characters. */
export const re_huangyueying: Character = {
  entry: ['female', 'shu', 3, ['rejizhi', 'qicai']],
  skills: {
    rejizhi: {
      audio: 2,
      trigger: { player: 'useCard' },
      frequent: true,
      usable: 3,
      filter: ({ card, cards }) => card === cards[0] && ['trick', 'equip'].includes(get.type(card, 'trick')!),
      content: [
        ({ event, player }) => {
          event.cards = get.cards(1)
          player.gain(event.cards, 'gain2', 'log')
        },
        ({ player, cards: [card] }) => {
          if (card && get.type(card) === 'basic') player.chooseToDiscard('h', true)
        },
      ],
      ai: { threaten: 1.4 },
    },
  },
  texts: {
    rejizhi: '集智',
    rejizhi_info: '每回合限三次，当你使用一张非转化的锦囊牌或装备牌时，你可以亮出并获得牌堆顶的牌，若为基本牌，你弃置一张手牌。',
  },
}
