export const shengdong: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: () => game.countPlayer() > 2,
    chongzhu: () => game.countPlayer() <= 2,
    selectTarget: 2,
    singleCard: true,
    multitarget: true,
    targetprompt: ['给一张牌', '得两张牌'],
    filterTarget: (_card, player, target) => target !== player,
    content: [
      ({ event, player, target }) => {
        if (player.countCards('h')) player.chooseCard(true, `将一张手牌交给${get.translation(target)}`)
        else event.finish()
      },
      ({ player, target, result }) => player.give(result.cards, target),
      ({ event, target }) => {
        const cards = target.getCards('he')
        if (!target.countCards('h')) event.finish()
        else if (cards.length <= 2) event._result = { cards } as Result
        else target.chooseCard(2, 'he', true, `将两张牌交给${get.translation(event.addedTarget)}`)
      },
      ({ event, target, result }) => target.give(result.cards, event.addedTarget!),
    ],
    ai: {
      basic: { order: 2.5, useful: 1, value: [4, 1] },
      wuxie: () => 0,
      result: {
        target: (player, target) => {
          if (player.countCards('h') <= 1 || !player.countCards('h', (card) => get.value(card) <= 5)) return 0
          if (ui.selected.targets.length) return target.hasSkillTag('nogain') ? 0 : 2
          return target.countCards('he') && player.hasFriend() ? -1 : 0
        },
      },
    },
  },
  texts: {
    shengdong: '声东击西',
    shengdong_info:
      '出牌阶段，对一名其他角色使用。你交给目标角色一张手牌，若如此做，其将两张牌交给另一名由你选择的其他角色（不足则全给，存活角色不超过2时可重铸）',
  },
}
