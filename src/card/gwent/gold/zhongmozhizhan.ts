import { createGoldSpell, drawLinesToAll } from '../tiers.ts'

export const gw_zhongmozhizhan: CardFile = {
  kind: createGoldSpell({
    contentBefore: drawLinesToAll,
    content: [
      ({ player }) =>
        player.oneByOne(game.filterPlayer(), (seat) => {
          ui.clear()
          const cards = seat.getCards('hej')
          if (!cards.length) return
          seat.lose(cards).quiet()
          seat.$throw(cards)
          game.delay(0.7)
        }),
      () => ui.clear(),
    ],
    ai: {
      order: 0.5,
      result: {
        player: (player) =>
          player.hasUnknown() ? 0 : -game.countPlayer((seat) => seat.countCards('he') * Math.sign(get.attitude(player, seat))),
      },
    },
  }),
  texts: { gw_zhongmozhizhan: '终末之战', gw_zhongmozhizhan_info: '将所有角色区域里的所有牌置入弃牌堆（不触发技能），然后结束出牌阶段。' },
}
