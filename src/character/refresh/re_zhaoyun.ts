export const re_zhaoyun: Character = {
  entry: ['male', 'shu', 4, ['longdan', 'reyajiao']],
  skills: {
    reyajiao: {
      audio: 2,
      trigger: { player: ['useCard', 'respond'] },
      frequent: true,
      filter: ({ cards }, player) => _status.currentPhase !== player && get.itemtype(cards) === 'cards',
      content: [
        ({ event, player, trigger }) => {
          event.takeTop(1)
          const [card] = event.cards
          if (!card) return event.finish()
          game.addVideo('thrownhighlight1')
          game.addVideo('centernode', player, get.cardInfo(card))
          game.broadcastAll(
            (player: Player, card: Card) => {
              ui.arena.classList.add('thrownhighlight')
              player.$throw(card, undefined, false, true)?.classList.add('thrownhighlight')
            },
            player,
            card,
          )
          event.$fits = get.type2(card) === get.type2(trigger.card)
          if (event.$fits)
            player
              .chooseTarget('选择获得此牌的角色', `${get.translation(card)}（取消则弃置）`)
              .set('harmful', card.name === 'du')
              .set('ai', (target: Player) => {
                const { player, harmful } = _status.event
                const attitude = get.attitude(player, target)
                if (harmful) return target.hasSkillTag('nodu') ? 0 : -attitude
                return attitude > 0 ? attitude + Math.max(0, 5 - target.countCards('h')) : attitude
              })
          else player.chooseBool(`是否弃置${get.translation(card)}？`)
          game.delay(2)
        },
        ({ event, player, cards: [card], result }) => {
          const [target] = (event.$fits && result.targets) || []
          if (target) {
            player.line(target, 'green')
            target.gain(card, 'gain2')
          } else {
            const goes = event.$fits || result.bool
            game.log(player, goes ? '展示并弃掉了' : '展示了', card)
            if (goes) card.discard()
            else game.putOnPile(card)
            game.addVideo('deletenode', player, get.cardsInfo([card]))
            game.broadcastAll((card: Card) => card.clone?.delete(), card)
          }
          game.addVideo('thrownhighlight2')
          game.broadcastAll(() => ui.arena.classList.remove('thrownhighlight'))
        },
      ],
      ai: {
        effect: {
          target: (card, player) => {
            if (get.tag(card, 'respond') && player.countCards('h') > 1) return [1, 0.2]
          },
        },
      },
    },
  },
  texts: {
    re_zhaoyun: '界赵云',
    reyajiao: '涯角',
    reyajiao_info:
      '当你于回合外使用或打出牌时，你可以亮出牌堆顶的一张牌：若两者类别相同，你可以将亮出的牌交给一名角色，否则将之弃置；若类别不同，你可以弃置亮出的牌。',
  },
}
