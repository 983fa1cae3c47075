export const toulianghuanzhu: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: (_card, _player, target) => target.countCards('h') > 0,
    content: [
      ({ event, player, target }) => {
        // The target may have lost its last card before the trick takes effect.
        if (!target.countCards('h')) return event.finish()
        if (!player.countCards('h')) {
          player.viewHandcards(target)
          return event.finish()
        }
        player.chooseCardButton(target.getCards('h'), '偷梁换柱').set('ai', ({ link: card }: Button) => {
          const { player } = _status.event
          const own = player.getCards('h')
          const values = own.map((held, i) => get.value(held, player, i ? 'raw' : undefined))
          const worst = Math.min(...values)
          const gain = get.value(card, player, 'raw') - worst
          // Swapping cards of the same colour also draws a card.
          const matches = own.some((held, i) => values[i] === worst && get.color(held) === get.color(card))
          return gain >= 0 && matches ? gain + 3 : gain
        })
      },
      ({ event, player, target, result }) => {
        if (!result.bool) {
          target.addTempSkill('toulianghuanzhu_ai2')
          return event.finish()
        }
        event.$taken = result.links[0]
        player.chooseCard(true, '用一张手牌替换' + get.translation(event.$taken)).set('ai', get.disvalue)
      },
      ({ event, player, target, result }) => {
        const [given] = result.cards
        const taken: Card = event.$taken
        if (get.color(given) === get.color(taken)) event.$matches = true
        target.$giveAuto(taken, player, false)
        player.$giveAuto(given, target, false)
        player.gain(taken, target)
        target.gain(given, player)
        game.log(player, '与', target, '交换了一张手牌')
        target.addTempSkill('toulianghuanzhu_ai1')
      },
      ({ event, player }) => {
        if (event.$matches) player.draw()
      },
    ],
    ai: {
      basic: { order: 8, useful: [4, 1], value: [6, 1] },
      result: {
        target: (player, target) => {
          if (player.countCards('h') <= 1 || target.hasSkill('toulianghuanzhu_ai2')) return 0
          return target.hasSkill('toulianghuanzhu_ai1') ? 0.5 : -1
        },
      },
      tag: { loseCard: 1, norepeat: 1 },
    },
  },
  skills: {
    /** Tells the AI that the seat has already swapped a card this turn. */
    toulianghuanzhu_ai1: {},
    /** Tells the AI that the seat has no card worth taking this turn. */
    toulianghuanzhu_ai2: {},
  },
  texts: {
    toulianghuanzhu: '偷梁换柱',
    toulianghuanzhu_bg: '柱',
    toulianghuanzhu_info: '出牌阶段对一名其他角色使用，你观看其手牌，然后可以用一张手牌替牌其中的一张；若两张牌颜色相同，你摸一张牌',
  },
}
