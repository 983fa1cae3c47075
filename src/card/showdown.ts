/** 火攻 and similar cards: the target reveals a hand card, and takes damage if the user discards one of the same suit. */
export const showdown: CardKind = {
  type: 'trick',
  fullskin: true,
  enable: true,
  filterTarget: (_card, player, target) => {
    // The AI needs another hand card to discard.
    const isHuman = player === game.me || player.isOnline()
    return target.countCards('h') > 0 && (isHuman || player.countCards('h') > 1)
  },
  content: [
    ({ event, target }) => {
      if (!target.countCards('h')) return event.finish()
      target.chooseCard(true, '请展示一张手牌').set('ai', (card) => (_status.event.getRand() < 0.5 ? Math.random() : get.value(card)))
    },
    ({ event, player, target, result }) => {
      const [card] = result.cards
      const shown = `${get.translation(target)}展示的手牌`
      event.videoId = game.openCardDialog(shown, [card])
      game.log(target, '展示了', card)
      const suit = get.suit(card)
      const damage = lib.card[event.name].cardnature === 'fire' ? '火焰' : '雷电'
      player
        .chooseToDiscard({ suit })
        .set('dialog', [shown, [card], `弃置一张${get.translation(suit)}手牌，对${get.translation(target)}造成1点${damage}伤害`])
        .set('target', target)
        .set('$used', event.name)
        .set('ai', (card) => {
          const { player, target, $used } = _status.event
          const { cardnature, $worthPaying } = lib.card[$used]
          return get.damageEffect(target, player, player, cardnature as Nature) > 0 ? $worthPaying - get.value(card, player) : -1
        })
      game.delay(2)
    },
    ({ event, target, result }) => {
      if (result.bool) target.damage(lib.card[event.name].cardnature as Nature)
      else target.addTempSkill('huogong2')
      game.closeCardDialog(event.videoId!)
    },
  ],
  ai: {
    basic: { order: 4, value: [3, 1], useful: 1 },
    result: {
      player: (player, _target, card) => (player.countCards('h') <= Math.min(4, player.hp) && _status.event.mayUse(card.name) ? -10 : 0),
      target: (player, target, card) => {
        if (target.hasSkill('huogong2') || !target.countCards('h') || player.countCards('h') <= 1) return 0
        return player !== target || _status.event.mayUse(card.name) ? -1.5 : 0
      },
    },
  },
}
