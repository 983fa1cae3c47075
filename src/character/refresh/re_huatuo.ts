export const re_huatuo: Character = {
  entry: ['male', 'qun', 3, ['chulao', 'jijiu']],
  skills: {
    chulao: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he') > 0,
      position: 'he',
      filterCard: true,
      filterTarget: (_card, player, target) => {
        if (target === player || target.group === 'unknown' || !target.countDiscardableCards(player, 'he')) return false
        return !ui.selected.targets.some(({ group }) => group === target.group)
      },
      selectTarget: [1, Infinity],
      check: (card) => (get.suit(card) === 'spade' ? 8 : 5) - get.value(card),
      content: [
        ({ player, target, cards, num }) => {
          if (!num && get.suit(cards[0]) === 'spade') player.draw()
          player.discardPlayerCard(target, true)
        },
        ({ target, result }) => {
          if (result.bool && get.suit(result.cards[0]) === 'spade') target.draw()
        },
      ],
      ai: { order: 3, threaten: 1.2, result: { target: -1 } },
    },
  },
  texts: {
    re_huatuo: '界华佗',
    chulao: '除疠',
    chulao_info:
      '出牌阶段限一次，你可以弃置一张牌并选择任意名势力各不相同的其他角色，然后弃置这些角色各一张牌。以此法弃置黑桃牌的角色各摸一张牌。',
  },
}
