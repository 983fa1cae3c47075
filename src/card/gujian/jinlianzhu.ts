export const jinlianzhu: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    global: 'g_jinlianzhu',
    filterTarget: true,
    content: [
      ({ event }) => {
        const damage = event.getOccasion()
        damage?.cancel()
        damage?.source?.draw()
      },
    ],
    ai: {
      order: 1,
      value: [5, 1],
      useful: [6, 1],
      result: {
        target: (_player, target) => {
          const { source, nature } = _status.event.getOccasion() ?? {}
          const effect = get.damageEffect(target, source, target, nature)
          return effect < 0 ? 2 : -Math.sign(effect)
        },
      },
    },
  },
  skills: {
    g_jinlianzhu: {
      trigger: { global: 'damageBefore' },
      direct: true,
      filter: (event, player) => player.hasCard('jinlianzhu') && lib.filter.targetEnabled({ name: 'jinlianzhu' }, player, event.player),
      content: [({ player, trigger }) => player.offerCard('jinlianzhu', trigger.player)],
    },
  },
  texts: { jinlianzhu: '金莲珠', jinlianzhu_info: '对一名即将受到伤害的角色使用。防止此伤害，然后伤害来源摸一张牌。' },
}
