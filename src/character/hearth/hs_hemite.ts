export const hs_hemite: Character = {
  entry: ['male', 'wu', 6, ['zhuilie']],
  skills: {
    zhuilie: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [
        ({ player }) => {
          const answers = player.hp >= 4 ? 2 : Number(!!player.hasSha()) + Number(!!player.hasShan())
          player.askDiscard({ position: 'he', worth: answers * 3 })
        },
        ({ player }) => {
          const basics = (Array.from(ui.cardPile.children).slice(0, 6) as unknown as Card[]).filter((card) => get.type(card) === 'basic')
          for (const card of basics) card.discard()
          ui.updatePile()
          if (basics.length) player.showCards(basics, `${get.translation(player)}将${get.cnNumber(basics.length)}张牌移入弃牌堆`)
          if (basics.length > 3) player.draw()
        },
      ],
    },
  },
  texts: {
    hs_hemite: '赫米特',
    zhuilie: '追猎',
    zhuilie_info: '准备阶段，你可以弃置一张牌，将牌堆顶六张牌中的基本牌置入弃牌堆；若多于三张，你摸一张牌。',
  },
}
