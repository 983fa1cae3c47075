import { createAdventure } from './adventure.ts'

export const gwmaoxian_fulisi: CardFile = {
  kind: createAdventure('gw_fulisi', {
    filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
    selectTarget: [1, 3],
    multitarget: true,
    multiline: true,
    content: [
      ({ event, player, targets }) => {
        const hands = targets.flatMap((seat) => (seat.countCards('h') ? [get.translation(seat), seat.getCards('h')] : []))
        if (!hands.length) return event.finish()
        player
          .chooseButton(['弃置至多2张手牌', ...hands], [1, 2])
          .set('ai', ({ link }) => get.value(link, get.owner(link)))
          .orEnd()
      },
      ({ targets, result }) => {
        const affectedSeats = targets.filter((seat) => seat.hasCard((card) => result.links.includes(card), 'h'))
        for (const seat of affectedSeats)
          seat.discard(seat.getCards('h', (card) => result.links.includes(card))).delay = seat === affectedSeats.at(-1)
      },
    ],
    ai: { result: { target: -1 } },
  }),
  texts: { gwmaoxian_fulisi: '符里斯', gwmaoxian_fulisi_info: '观看至多三名其他角色的手牌，然后可以弃置其中至多两张，然后结束出牌阶段' },
}
