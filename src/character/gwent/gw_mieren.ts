export const gw_mieren: Character = {
  entry: ['male', 'shu', 3, ['lingji']],
  skills: {
    lingji: {
      enable: 'phaseUse',
      usable: 1,
      content: [
        ({ player }) => {
          player.draw(2)
          player
            .chooseToDiscard('he', 2, true)
            .set('ai', (card) => {
              const [first] = ui.selected.cards
              return (first && get.suit(first) === get.suit(card) ? 1 : 0) + (first?.number === card.number ? 3 : 0) - get.value(card)
            })
            .orEnd()
        },
        ({
          player,
          result: {
            cards: [first, second],
          },
        }) => {
          if (!second) return
          const tiers = [
            ...(get.suit(first) === get.suit(second) ? ['spell_bronze'] : []),
            ...(first.number === second.number ? ['spell_silver'] : []),
          ]
          player.gainNew(tiers.map((tier) => get.typeCard(tier).randomGet()))
        },
      ],
      ai: { order: 8, result: { player: 1 } },
    },
  },
  texts: {
    gw_mieren: '尔米恩',
    lingji: '灵计',
    lingji_info:
      '出牌阶段限一次，你可以摸两张牌并弃置两张牌：若弃置的牌花色相同，你获得一张随机铜卡法术；若点数相同，你获得一张随机银卡法术。',
  },
}
