export const jsp_huangyueying: Character = {
  entry: ['female', 'qun', 3, ['jiqiao', 'linglong']],
  skills: {
    jiqiao: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      content: [
        ({ player }) =>
          player.askDiscard({
            filterCard: { type: 'equip' },
            position: 'he',
            selectCard: [1, player.countCards('he', { type: 'equip' })],
            check: (card) => (card.name === 'bagua' ? 10 : 7 - get.value(card)),
          }),
        ({ event, player, result }) => {
          event.takeTop(3 * result.cards.length)
          player.showCards(event.cards)
        },
        ({ player, cards }) => {
          const tricks = cards.filter((card) => get.type(card, 'trick') === 'trick')
          for (const card of cards) if (!tricks.includes(card)) card.discard()
          if (tricks.length) player.gain(tricks, 'gain2')
        },
      ],
      ai: { threaten: 1.5 },
    },
    linglong: {
      inherit: 'bazhen',
      audio: false,
      mod: {
        maxHandcard: (player, limit) => (player.getEquip(3) || player.getEquip(4) ? limit : limit + 1),
        targetInRange: (card, player) => (!player.getEquip(5) && get.type(card, 'trick') === 'trick' ? true : undefined),
      },
    },
  },
  texts: {
    jsp_huangyueying: 'sp黄月英',
    jiqiao: '机巧',
    jiqiao_info: '出牌阶段开始时，你可以弃置任意张装备牌，然后亮出牌堆顶三倍数量的牌，获得其中的锦囊牌。',
    linglong: '玲珑',
    linglong_info: '锁定技，若你的装备区里没有防具，视为你装备着【八卦阵】；没有坐骑，你的手牌上限+1；没有宝物，你使用锦囊牌无距离限制。',
  },
}
