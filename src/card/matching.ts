/**
 * The user and the target each reveal a hand card. If the colours match, `event.$matched` is set, the user discards its card and the
 * target loses a hit point.
 */
export const revealAndMatchColours: Steps = [
  ({ event, player, target }) => {
    if (!player.countCards('h') || !target.countCards('h')) return event.finish()
    /** The AI prefers to reveal cards of low value and of a random colour. */
    event.$getRevealValue = (card: Card): number => {
      const value = get.value(card)
      const avoided = _status.event.getRand() < 0.5 ? 'red' : 'black'
      return value >= 8 ? -100 : -value - (get.color(card) === avoided ? 6 : 0)
    }
    const name = get.translation(target)
    player
      .chooseCard(true, '请展示一张手牌')
      .set('prompt2', `若与${name}展示的牌相同，你弃置展示的牌，${name}失去一点体力`)
      .set('ai', event.$getRevealValue)
  },
  ({ event, player, target, result }) => {
    event.$own = result.cards[0]
    const name = get.translation(player)
    target
      .chooseCard(true, '请展示一张手牌')
      .set('prompt2', `若与${name}展示的牌相同，${name}弃置展示的牌，你失去一点体力`)
      .set('ai', event.$getRevealValue)
  },
  ({ event, player, target, result }) => {
    event.$other = result.cards[0]
    game.highlightTable(true)
    player.$compare(event.$own, target, event.$other)
    game.delay(4)
  },
  ({ event, player, target }) => {
    const { $own, $other } = event
    game.log(player, '展示了', $own)
    game.log(target, '展示了', $other)
    game.highlightTable(false)
    target.$gain2($other)
    event.$matched = get.color($own) === get.color($other)
    if (!event.$matched) {
      player.$gain2($own)
      return game.delay()
    }
    $own.clone?.delete()
    game.addVideo('deletenode', player, get.cardsInfo([$own]))
    player.discard($own).animate = false
    target.loseHp()
  },
]
