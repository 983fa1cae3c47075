import { createAdventure } from './adventure.ts'

export const gwmaoxian_huoge: CardFile = {
  kind: createAdventure('gw_huoge', {
    content: [
      ({ event, player }) => {
        const cards = get.topCards(6)
        event.cards = cards
        // Discards the cards that are not used, even if the user dies.
        event._oncancel = () => {
          for (const card of cards) if (!card.parentNode) card.discard()
        }
        player
          .chooseCardButton(cards, '选择至多两牌依次使用之', [1, 2])
          .set('filterButton', ({ link }: Button) => _status.event.player.hasUseTarget(link))
          .set('ai', ({ link }) => get.value(link))
      },
      ({ event, cards, result }) => {
        event.$chosen = result.bool ? result.links.slice() : []
        for (const card of cards) if (!event.$chosen.includes(card)) card.discard()
      },
      ({ event, player }) => {
        const card: Card | undefined = event.$chosen.shift()
        if (!card) return
        player.chooseUseTarget(card)
        event.redo()
      },
    ],
  }),
  texts: { gwmaoxian_huoge: '霍格', gwmaoxian_huoge_info: '观看牌堆顶的六张牌，依次使用其中至多两张，弃置其余的牌，然后结束出牌阶段' },
}
