export const liuxinghuoyu: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    cardcolor: 'red',
    cardnature: 'fire',
    filterTarget: true,
    content: [
      ({ event, player, target }) => {
        if (target.countCards('he') < 2) {
          event._result = { bool: false } as Result
          return
        }
        target
          .chooseToDiscard('he', 2, '流星火羽：弃置两张牌，或受到1点火焰伤害')
          .set('source', player)
          .set('ai', (card) => {
            const { player, source } = _status.event
            if (player.hasSkillTag('nofire') || get.damageEffect(player, source, player, 'fire') >= 0) return 0
            if (source.hasSkillTag('notricksource') || player.hasSkillTag('notrick')) return 0
            if (card.name === 'tao' || (card.name === 'jiu' && player.hp === 1)) return 0
            return (player.hp === 1 && get.type(card) !== 'basic' ? 10 : 8) - get.value(card)
          })
      },
      ({ target, result }) => {
        if (!result.bool) target.damage('fire')
      },
    ],
    ai: {
      value: 7,
      useful: 2,
      order: 4,
      result: {
        target: (player, target) => {
          if (target.hasSkillTag('nofire')) return 0
          if (get.attitude(player, target) > 0 && get.damageEffect(target, player, player) < 0) return -2
          return [-2, -2, -1.5, -1][Math.max(0, target.countCards('he') - Number(target === player))] ?? -0.7
        },
      },
      tag: { damage: 1, fireDamage: 1, natureDamage: 1, discard: 1, loseCard: 1, position: 'he' },
    },
  },
  texts: { liuxinghuoyu: '流星火羽', liuxinghuoyu_info: '出牌阶段，对一名角色使用。其弃置两张牌，或受到1点火焰伤害。' },
}
