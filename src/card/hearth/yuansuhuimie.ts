export const yuansuhuimie: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    selectTarget: -1,
    filterTarget: true,
    reverseOrder: true,
    content: [
      ({ player, target }) =>
        target
          .chooseToDiscard('he', [1, 2], '元素毁灭：弃置至多两张牌，每少弃置一张便受到1点雷电伤害')
          .set('source', player)
          .set('ai', (card) => {
            const { player, source } = _status.event
            // A seat that profits from damage discards only one card, and takes 1 damage.
            const paysOnce = player.hasSkillTag('maixie') && !ui.selected.cards.length
            if (!paysOnce && get.damageEffect(player, source, player, 'thunder') >= 0) return 0
            if (source.hasSkillTag('notricksource') || player.hasSkillTag('notrick')) return 0
            if (card.name === 'tao' || (card.name === 'jiu' && player.hp === 1)) return 0
            return (get.type(card) === 'basic' ? 8 : 10) - get.value(card)
          }),
      ({ target, result }) => {
        const unpaid = 2 - (result.bool ? result.cards.length : 0)
        if (unpaid) target.damage(unpaid, 'thunder')
      },
    ],
    ai: {
      order: 7,
      useful: [5, 1],
      result: {
        target: (player, target) => {
          if (target.hasSkillTag('nothunder') || player.hasUnknown(2)) return 0
          const held = Math.max(0, target.countCards('he') - Number(target === player))
          return (held < 2 && get.deathToll(player, target, 2 - held)) || ([-4, -3, -2.5][held] ?? -2)
        },
      },
      tag: { damage: 1, natureDamage: 1, thunderDamage: 1, multitarget: 1, multineg: 1, discard: 2, loseCard: 2 },
    },
  },
  texts: {
    yuansuhuimie: '元素毁灭',
    yuansuhuimie_info: '出牌阶段，对所有角色使用。每名目标角色弃置0～2张牌，并受到2-X点雷电伤害（X为其弃置的牌数）。',
  },
}
