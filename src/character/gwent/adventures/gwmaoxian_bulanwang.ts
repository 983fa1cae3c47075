import { createAdventure } from './adventure.ts'

export const gwmaoxian_bulanwang: CardFile = {
  kind: createAdventure('gw_bulanwang', {
    content: [
      ({ player }) => {
        player.skip('phaseDiscard')
        player
          .chooseToDiscard('he', [1, 2], '弃置至多2张牌并摸弃牌数2倍的牌')
          .set('ai', (card) => 9 - get.value(card))
          .orEnd()
      },
      ({ player, result }) => player.draw(2 * result.cards.length),
    ],
    ai: { result: { player: (player) => (player.hasCard((card) => get.value(card) < 9, 'he') ? 1 : 0) } },
  }),
  texts: {
    gwmaoxian_bulanwang: '布兰王',
    gwmaoxian_bulanwang_info: '弃置至多两张牌并摸两倍数量的牌，跳过你的下个弃牌阶段，然后结束出牌阶段',
  },
}
