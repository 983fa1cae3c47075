export const wugu: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    cardcolor: 'red',
    enable: true,
    selectTarget: -1,
    filterTarget: true,
    contentBefore: [
      ({ player, card }) => {
        if (get.is.versus()) Object.assign(game.createEvent('reverseOrder', false).setContent('reverseOrder'), { player, card })
        else game.delay()
      },
      ({ event, card }) => {
        const use = event.getParent()
        const cards: Card[] = get.topCards(use.stocktargets?.length ?? game.players.length)
        use.turnedUp = cards
        game.broadcastAll(() => ui.clear())
        use.preResult = game.openCardDialog('五谷丰登', cards)
        game.log(card, '亮出了', cards)
      },
    ],
    content: [
      ({ event, target }) => {
        const dialog = get.idDialog(event.preResult)
        // The dialog closes if the user of 五谷丰登 dies. Then nobody takes another card.
        if (!dialog) return event.finish()
        const left = dialog.buttons.filter(({ classList }) => !classList.contains('unselectable'))
        if (left.length < 2) event._result = { links: get.links(left) } as Result
        else
          target
            .chooseButton(true, (button: Button) => get.value(button.link, _status.event.player))
            .set('dialog', event.preResult)
            .set('prompt', '五谷丰登：选择一张牌获得')
            .set('dialogdisplay', true)
      },
      ({ event, target, result }) => {
        const [card] = result.links
        if (card) game.pickFromDialog(event.preResult, card, target)
      },
    ],
    contentAfter: [
      ({ event }) => {
        const dialog = get.idDialog(event.preResult)
        if (!dialog) return
        event.remained = get.links(dialog.buttons.filter(({ classList }) => !classList.contains('unselectable')))
        game.closeCardDialog(event.preResult)
        if (event.remained.length) event.trigger('wuguRemained')
      },
    ],
    ai: {
      basic: { order: 3, useful: 1 },
      result: {
        target: (player, target) => {
          if (get.is.versus()) return player === target ? 1.5 : 1
          if (player.hasUnknown(2)) return 0
          // Seats that choose earlier get better cards.
          return 2 - (2 * get.distance(player, target, 'absolute')) / game.players.length
        },
      },
      tag: { draw: 1, multitarget: 1 },
      wuxie: () => (Math.random() < 0.5 ? 0 : undefined),
    },
  },
  texts: {
    wugu: '五谷丰登',
    wugu_bg: '谷',
    wugu_info: '出牌阶段，对所有角色使用。你亮出牌堆顶等同于目标数的牌，然后每名目标角色依次获得其中一张。',
  },
}

declare global {
  interface GameEvent {
    /** The cards of 五谷丰登 that no seat has taken. */
    remained?: Card[]
  }
}
