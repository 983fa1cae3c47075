import { mechanismCard } from '../../mechanism.ts'

export const jiguantong: CardFile = {
  kind: {
    ...mechanismCard,
    selectTarget: -1,
    reverseOrder: true,
    filterTarget: (_card, player, target) => target !== player,
    content: [
      ({ event, player, target }) => {
        if (!target.countCards('h')) {
          event._result = { bool: false } as Result
          return
        }
        target
          .chooseToDiscard('机关火筒：弃置一张手牌或受到一点火焰伤害')
          .set('source', player)
          .set('ai', (card) => {
            const { player, source } = _status.event
            return get.damageEffect(player, source, player, 'fire') < 0 ? 8 - get.useful(card) : 0
          })
      },
      ({ event, target, result }) => {
        if (result.bool) return
        event.getParent().$hurt = true
        target.damage('fire')
      },
    ],
    contentAfter: [
      ({ event, player }) => {
        if (!event.getParent().$hurt) player.draw()
      },
    ],
    ai: {
      useful: 1,
      order: 9,
      wuxie: (target, _card, _player, viewer) => {
        if (get.attitude(viewer, target) > 0 && (target.countCards('h') || target.hp > 1)) return 0
      },
      result: {
        target: (player, target) => {
          if (player.hasUnknown(2)) return 0
          const held = target.countCards('h')
          return (held <= 1 && get.deathToll(player, target)) || ([-1, -0.7][held] ?? -0.5)
        },
      },
      tag: { discard: 1, loseCard: 1, damage: 1, natureDamage: 1, fireDamage: 1, multitarget: 1, multineg: 1 },
    },
  },
  texts: {
    jiguantong: '机关火筒',
    jiguantong_ab: '火筒',
    jiguantong_info: '出牌阶段，对所有其他角色使用。每名目标角色弃置一张手牌，或受到1点火焰伤害；若没有角色因此受到伤害，你摸一张牌。',
  },
}
