export const huogong: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    cardnature: 'fire',
    enable: true,
    filterTarget: (_card, player, target) => {
      // The computer keeps a card to discard.
      const person = player === game.me || player.isOnline()
      return target.countCards('h') > 0 && (person || player.countCards('h') > 1)
    },
    content: [
      ({ event, target }) => {
        if (!target.countCards('h')) return event.finish()
        target
          .chooseCard(true, '请展示一张手牌')
          .set('ai', (card: Card) => (_status.event.getRand() < 0.5 ? Math.random() : get.value(card)))
      },
      ({ event, player, target, result }) => {
        const [card] = result.cards
        const shown = `${get.translation(target)}展示的手牌`
        event.videoId = game.openCardDialog(shown, [card])
        game.log(target, '展示了', card)
        const suit = get.suit(card)
        player
          .chooseToDiscard({ suit })
          .set('dialog', [shown, [card], `弃置一张${get.translation(suit)}手牌，对${get.translation(target)}造成1点火焰伤害`])
          .set('target', target)
          .set('ai', (card: Card) => {
            const { player, target } = _status.event
            return get.damageEffect(target, player, player, 'fire') > 0 ? 7 - get.value(card, player) : -1
          })
        game.delay(2)
      },
      ({ event, target, result }) => {
        if (result.bool) target.damage('fire')
        else target.addTempSkill('huogong2')
        game.closeCardDialog(event.videoId!)
      },
    ],
    ai: {
      basic: { order: 4, value: [3, 1], useful: 1 },
      wuxie: (_target, _card, player, viewer, state) => {
        if (get.attitude(viewer, player) >= 0 && state > 0) return 0
      },
      result: {
        player: (player) => {
          const hand = player.countCards('h')
          return _status.event.name === 'chooseToUse' && hand <= Math.min(4, player.hp) && lib.card.huogong.$isChosen(player) ? -10 : 0
        },
        target: (player, target) => {
          if (target.hasSkill('huogong2') || !target.countCards('h') || player.countCards('h') <= 1) return 0
          return player !== target || lib.card.huogong.$isChosen(player) ? -1.5 : 0
        },
      },
      tag: { damage: 1, fireDamage: 1, natureDamage: 1, norepeat: 1 },
    },
    /** Whether the running choice may become a fire attack, which leaves the hand one card smaller. */
    $isChosen: (player: Player): boolean => {
      const { event } = _status
      const viewAs = event.skill && lib.skill[event.skill].viewAs
      return (viewAs as ViewAs)?.name === 'huogong' || !!event.filterCard?.({ name: 'huogong' }, player, event)
    },
  },
  skills: {
    /** The seat has been attacked in vain in this turn. */
    huogong2: {},
  },
  texts: {
    huogong: '火攻',
    huogong_bg: '攻',
    huogong_info: '目标角色展示一张手牌，然后若你能弃掉一张与所展示牌相同花色的手牌，则火攻对该角色造成1点火焰伤害。',
  },
}
