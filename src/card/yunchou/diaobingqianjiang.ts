export const diaobingqianjiang: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    selectTarget: -1,
    filterTarget: (_card, player, target) => target === player || target.countCards('h') > 0,
    contentBefore: [
      ({ player }) => {
        game.delay()
        player.draw()
      },
      ({ player, card }) => {
        if (get.is.versus()) Object.assign(game.createEvent('reverseOrder', false).setContent('reverseOrder'), { player, card })
      },
      ({ event }) => {
        const use = event.getParent()
        ui.clear()
        use.turnedUp = get.cards(Math.ceil(game.countPlayer() / 2))
        use.preResult = game.openCardDialog('调兵遣将', use.turnedUp!)
      },
    ],
    content: [
      ({ event, target }) => {
        const dialog = get.idDialog(event.preResult)
        if (!dialog || !target.countCards('h')) return event.finish()
        target
          .chooseButton(({ link }: Button) => {
            const { player } = _status.event
            return get.value(link, player) - Math.min(20, ...player.getCards('h').map((card) => get.value(card, player)))
          })
          .set('prompt', '选择一张牌并用一张手牌替换之')
          .set('dialog', event.preResult)
          .set('closeDialog', false)
          .set('dialogdisplay', true)
      },
      ({ event, target, result }) => {
        if (!result.bool) {
          target.popup('不换')
          return event.finish()
        }
        event.$taken = result.links[0]
        target.chooseCard(true, '用一张牌牌替换' + get.translation(event.$taken)).set('ai', get.disvalue)
      },
      ({ event, target, result }) => {
        event.$given = result.cards[0]
        target.lose(event.$given, ui.special)
        target.$throw(event.$given)
        game.log(target, '用', event.$given, '替换了', event.$taken)
      },
      ({ event, target }) => {
        const { $given: given, $taken: taken } = event
        // Adds the given card to the revealed cards, which are discarded if the trick is interrupted.
        given.fix()
        given.parentNode.removeChild(given)
        event.getParent().turnedUp!.push(given)

        const dialog = get.idDialog(event.preResult)
        const button = dialog?.buttons.find(({ link }) => link === taken)
        if (button) {
          const row = button.parentElement!
          dialog!.buttons.remove(button)
          row.removeChild(button)
          dialog!.buttons.push(ui.create.button(given, 'card', row))
        }
        target.$gain([taken], false)
        target.gain(taken)
        game.delay(2)
      },
    ],
    contentAfter: [
      ({ event, player }) => {
        const dialog = get.idDialog(event.preResult)
        if (!dialog) return event.finish()
        player
          .chooseButton([1, dialog.buttons.length], ({ link }: Button) => {
            const { next } = _status.currentPhase!
            const value = get.value(link, next) - 5
            return get.attitude(_status.event.player, next) > 0 ? value : -value
          })
          .set('prompt', '将任意张牌以任意顺序置于牌堆顶（先选择的在上）')
          .set('inOrder', true)
          .set('dialog', event.preResult)
          .set('closeDialog', false)
          .set('dialogdisplay', true)
      },
      ({ event, player, result }) => {
        const cards: Card[] = get.links(get.idDialog(event.preResult)?.buttons ?? [])
        const top: Card[] = result.bool ? result.links : []
        if (top.length) game.log(player, `将${get.cnNumber(top.length)}张牌置于牌堆顶`)
        game.putOnPile(top)
        for (const card of cards) if (!top.includes(card)) card.discard()
        game.closeCardDialog(event.preResult)
      },
    ],
    ai: {
      wuxie: () => 0,
      basic: { order: 2, useful: [3, 1], value: [5, 1] },
      result: {
        player: 1,
        target: (player, target) => {
          const hand = target.countCards('h')
          return hand ? (Math.sqrt(hand) - get.distance(player, target, 'absolute') / game.countPlayer() / 3) / 2 : 0
        },
      },
      tag: { loseCard: 1, multitarget: 1 },
    },
  },
  texts: {
    diaobingqianjiang: '调兵遣将',
    diaobingqianjiang_info:
      '出牌阶段，对你及其他有手牌的角色使用。你摸一张牌，然后亮出牌堆顶的X张牌（X为存活角色数的一半，向上取整），目标可以用一张手牌替换其中的一张牌。结算后，你可以将剩余的牌中的任意张以任意顺序置于牌堆顶',
  },
}
