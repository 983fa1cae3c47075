import { selfTargetCard } from '../self.ts'

export const chuansongmen: CardFile = {
  kind: {
    ...selfTargetCard,
    type: 'trick',
    fullskin: true,
    toself: true,
    content: [
      ({ event, target }) => {
        const [drawn] = get.topCards(1)
        if (!drawn) return event.finish()
        event.$drawn = drawn
        target.gain(drawn, 'gain2')
      },
      ({ event, player, target, cards }) => {
        const { $drawn } = event
        const choice = event.getParent(2)
        const inPlayPhase = choice.name === 'chooseToUse' && choice.getParent().name === 'phaseUse' && _status.currentPhase === player
        const isUsable =
          inPlayPhase && target === player && player.getCards('h').includes($drawn) && lib.filter.filterCard($drawn, player, choice)
        if (!isUsable) return event.finish()
        // Sets the portal aside, so that a reshuffle does not include it.
        const portal = (event.$portal = get.spent(cards))
        ui.special.append(...portal.map((card) => card.fix()))
        event._oncancel = () => portal.forEach((card) => card.discard())
        player
          .chooseToUse(`是否使用${get.translation($drawn)}？`)
          .set('$drawn', $drawn)
          .set('filterCard', (card) => card === _status.event.$drawn)
      },
      ({ event, player, result }) => {
        if (!result.bool || !event.$portal.length || player.hasSkill('chuansongmen3')) return event._oncancel!()
        player.addTempSkill(player.hasSkill('chuansongmen2') ? 'chuansongmen3' : 'chuansongmen2')
        player.gain(event.$portal, 'gain2')
      },
    ],
    ai: { order: 9.5, value: 7, useful: 3, result: { target: 1 }, tag: { norepeat: 1 } },
  },
  skills: {
    /** At most two 传送门 return to the hand per turn. `chuansongmen2` marks the first return, `chuansongmen3` the second. */
    chuansongmen2: {},
    chuansongmen3: {},
  },
  texts: {
    chuansongmen: '传送门',
    chuansongmen_info: '摸一张牌并展示之。若此时是你的出牌阶段，你可以立即使用它，若如此做，传送门回到你的手牌（每阶段至多收回两次）。',
  },
}
