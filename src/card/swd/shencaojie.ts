export const shencaojie: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    nodelay: true,
    global: 'g_shencaojie',
    filterTarget: true,
    content: [
      ({ event, player }) => {
        const damage = event.getOccasion()
        if (damage) damage.num += damage.player === player ? -1 : 1
      },
    ],
    ai: {
      order: 1,
      useful: 5,
      value: 6,
      result: {
        target: (player, target) => {
          const { source, nature } = _status.event.getOccasion() ?? {}
          if (get.damageEffect(target, source, target, nature) >= 0) return 0
          if (target === player) return 1
          return get.attitude(player, target) > 0 ? 0 : -1
        },
      },
    },
  },
  skills: {
    g_shencaojie: {
      trigger: { player: 'damageBegin', source: 'damageBegin' },
      direct: true,
      filter: (event, player) => get.type(event.card) === 'trick' && player.hasCard('shencaojie') && !event.finished,
      content: [({ player, trigger }) => player.offerCard('shencaojie', trigger.player)],
    },
  },
  texts: {
    shencaojie: '神草结',
    shencaojie_info: '你的锦囊牌即将造成伤害时，对目标使用，令此伤害+1；你即将受到锦囊牌的伤害时，对自己使用，令此伤害-1。',
  },
}
