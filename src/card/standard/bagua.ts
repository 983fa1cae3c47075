const info = '当你需要打出一张【闪】时，你可以进行判定，若结果为红色，视为你打出了一张【闪】。'

export const bagua: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip2',
    fullskin: true,
    skills: ['bagua_skill'],
    ai: { basic: { equipValue: 7.5 } },
  },
  skills: {
    bagua_skill: {
      audio: true,
      trigger: { player: 'chooseToRespondBegin' },
      filter: (event, player) => {
        if (event.responded || !event.accepts({ name: 'shan' })) return false
        if (!lib.filter.cardRespondable({ name: 'sha' }, player, event)) return false
        const { player: user, card } = event.getParent()
        return !user?.ignoresArmour(player, card)
      },
      check: (_event, player) => get.damageEffect(player, player, player) < 0,
      content: [
        ({ player }) => player.judge('bagua', (card) => (get.color(card) === 'red' ? 1.5 : -0.5)),
        ({ trigger, result }) => {
          if (result.judge <= 0) return
          trigger.untrigger()
          trigger.responded = true
          trigger.result = { bool: true, card: { name: 'shan' } }
        },
      ],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'respondShan') && !player.ignoresArmour(target, card)) return 0.5
          },
        },
      },
    },
  },
  texts: {
    bagua: '八卦阵',
    bagua_bg: '卦',
    bagua_info: info,
    bagua_skill: '八卦阵',
    bagua_skill_info: info,
  },
}
