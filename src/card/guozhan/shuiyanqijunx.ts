export const shuiyanqijunx: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: (_card, player, target) => target !== player && target.countCards('e') > 0,
    content: [
      ({ event, player, target }) => {
        if (!target.hasCard((card) => lib.filter.cardDiscardable(card, target), 'e')) {
          target.damage('thunder')
          return event.finish()
        }
        target
          .chooseControl('discard_card', 'take_damage')
          .set('prompt', '弃置装备区里的所有牌，或受到1点雷电伤害')
          .set('source', player)
          .set('ai', () => {
            const { player, source } = _status.event
            const spares = player.hp >= 3 && player.countCards('e') >= 2
            return Number(spares || get.damageEffect(player, source, player, 'thunder') >= 0)
          })
      },
      ({ target, result }) => {
        if (result.control === 'discard_card') target.discard(target.getCards('e'))
        else target.damage('thunder')
      },
    ],
    ai: {
      basic: { order: 7, useful: 2, value: 4 },
      result: { target: (_player, target) => -target.countCards('e') },
      tag: { damage: 1, thunderDamage: 1, natureDamage: 1 },
    },
  },
  texts: {
    shuiyanqijunx: '水淹七军',
    shuiyanqijunx_info: '出牌阶段，对一名装备区里有牌的其他角色使用。目标角色选择一项：1、弃置装备区里的所有牌；2、受到你造成的1点雷电伤害',
  },
}
