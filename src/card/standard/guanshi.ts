const info = '当你使用的【杀】被目标角色打出的【闪】抵消后，你可以弃置两张牌，令此【杀】依然造成伤害。'

export const guanshi: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -2 },
    skills: ['guanshi_skill'],
    ai: {
      basic: { equipValue: 4.5 },
      equipValue: (_card, player) => Math.min(5, 2.5 + player.countCards('he') / 2.5),
    },
  },
  skills: {
    guanshi_skill: {
      audio: true,
      trigger: { player: 'shaMiss' },
      direct: true,
      filter: ({ target }, player) => target.isAlive() && player.countCards('he') > 2,
      content: [
        ({ player, trigger }) => {
          const { target } = trigger
          player
            .chooseToDiscard(get.prompt('guanshi', target), 2, 'he', (card: Card, player: Player) => card !== player.getEquip(1))
            .set('logSkill', ['guanshi_skill', target])
            .set('ai', (card: Card) => {
              const { event } = _status
              const { player } = event
              const { target } = event.getTrigger()
              if (get.attitude(player, target) >= 0) return -1
              const deadly = target.hp === 1 || player.hasSkill('jiu') || player.hasSkill('tianxianjiu')
              return (deadly ? 8 : 5) - get.value(card)
            })
        },
        ({ trigger, result }) => {
          if (!result.bool) return
          trigger.untrigger()
          trigger.trigger('shaHit')
          trigger._result.bool = false
        },
      ],
    },
  },
  texts: {
    guanshi: '贯石斧',
    guanshi_info: info,
    guanshi_skill: '贯石斧',
    guanshi_skill_info: info,
  },
}
