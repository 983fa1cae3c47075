/** 南蛮入侵 and 万箭齐发: all other seats have to respond with a card or take damage. The tags of the trick define the required response. */
export const volley: CardKind = {
  type: 'trick',
  audio: true,
  fullskin: true,
  enable: true,
  selectTarget: -1,
  filterTarget: (_card, player, target) => target !== player,
  reverseOrder: true,
  content: [
    ({ target, card }) => {
      const name = get.tag(card, 'respondSha') ? 'sha' : 'shan'
      target
        .chooseToRespond({ name })
        .set('autochoose', name === 'sha' ? lib.filter.autoRespondSha : lib.filter.autoRespondShan)
        .set('ai', (card: Card) => {
          const { event } = _status
          const { player, source } = event
          const used = event.getParent().card
          if (get.damageEffect(player, source, player, get.info(used).cardnature) >= 0) return 0
          if (source.hasSkillTag('notricksource') || player.hasSkillTag('notrick')) return 0
          if (get.tag(used, 'respondShan') && player.hasSkillTag('noShan')) return -1
          return 11 - get.value(card)
        })
    },
    ({ target, card, result }) => {
      if (!result.bool) target.damage(get.info(card).cardnature)
    },
  ],
  ai: {
    result: {
      target: (player, target) => {
        if (player.hasUnknown(2) && get.mode() !== 'guozhan') return 0
        const held = target.countCards('h')
        return (held <= 2 && get.deathToll(player, target)) || ([-2, -1.7][held] ?? -1.5)
      },
    },
    /** Usually the AI does not nullify for friends that can respond. */
    wuxie: (target, card, _player, viewer) => {
      if (get.attitude(viewer, target) <= 0 || !target.countCards('h', get.tag(card, 'respondSha') ? 'sha' : 'shan')) return
      if (target.hp === 1 || Math.random() < 0.7) return 0
    },
  },
}
