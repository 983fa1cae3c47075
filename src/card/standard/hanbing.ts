const info = '当你使用【杀】对目标角色造成伤害时，若其有牌，你可以防止此伤害，然后弃置其两张牌（不足则全弃）。'

export const hanbing: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -1 },
    skills: ['hanbing_skill'],
    ai: { basic: { equipValue: 2 } },
  },
  skills: {
    hanbing_skill: {
      audio: true,
      trigger: { player: 'shaHit' },
      direct: true,
      filter: ({ target }) => target.countCards('he') > 0,
      content: [
        ({ player, trigger }) => {
          const { target } = trigger
          player
            .discardPlayerCard(get.prompt('hanbing', target), target, Math.min(2, target.countCards('he')))
            .set('logSkill', ['hanbing_skill', target])
            .set('ai', (button: Button) => {
              const { player, target, dialog } = _status.event
              const damage = get.damageEffect(target, player, player)
              const worth = get.buttonValue(button)
              if (get.attitude(player, target) > 0) return damage >= 0 ? 0 : 10 - worth
              if (damage <= 0) return worth
              if (target.hp === 1) return 0
              if (['jiu', 'tianxianjiu', 'luoyi2', 'reluoyi2'].some((state) => player.hasSkill(state))) return -1
              const goodButtons = dialog.buttons.filter((each: Button) => get.buttonValue(each) > 1.5)
              return goodButtons.length < 2 ? 0 : worth - 1.5
            })
        },
        ({ trigger, result }) => {
          if (!result.bool) return
          trigger.untrigger()
          trigger.unhurt = true
        },
      ],
    },
  },
  texts: {
    hanbing: '寒冰剑',
    hanbing_bg: '冰',
    hanbing_info: info,
    hanbing_skill: '寒冰剑',
    hanbing_skill_info: info,
  },
}
