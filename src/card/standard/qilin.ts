const info = '当你使用【杀】对目标角色造成伤害时，你可以弃置其装备区里的一张坐骑牌。'

export const qilin: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -4 },
    skills: ['qilin_skill'],
    ai: { basic: { equipValue: 3 } },
  },
  skills: {
    qilin_skill: {
      audio: true,
      trigger: { player: 'shaHit' },
      direct: true,
      filter: ({ target }, player) => target.countDiscardableCards(player, 'e', { subtype: ['equip3', 'equip4'] }) > 0,
      content: [
        ({ player, trigger }) => {
          const horses = trigger.target.getDiscardableCards(player, 'e', { subtype: ['equip3', 'equip4'] })
          player.chooseCardButton(horses, '选择要弃置的马').set('ai', (button: Button) => {
            const { event } = _status
            return get.attitude(event.player, event.getTrigger().target) > 0 ? 0 : get.buttonValue(button)
          })
        },
        ({ player, trigger, result }) => {
          if (!result.bool) return
          player.logSkill('qilin_skill', trigger.target)
          trigger.target.discard(result.links)
        },
      ],
    },
  },
  texts: {
    qilin: '麒麟弓',
    qilin_bg: '弓',
    qilin_info: info,
    qilin_skill: '麒麟弓',
    qilin_skill_info: info,
  },
}
