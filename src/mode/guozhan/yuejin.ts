export const gz_yuejin: Character = {
  entry: ['male', 'wei', 4, ['gzxiaoguo']],
  skills: {
    gzxiaoguo: {
      inherit: 'xiaoguo',
      content: [
        ({ event, player, trigger: { player: victim } }) =>
          player
            .chooseToDiscard(get.prompt(event.name, victim), { type: 'basic' })
            .set('logSkill', [event.name, victim])
            .set('$pays', Math.abs(get.attitude(player, victim)) >= 3 && get.damageEffect(victim, player, player) > 0)
            .set('ai', (card) => (_status.event.$pays ? 8 - get.useful(card) : 0))
            .orEnd(),
        ({ event, player, trigger: { player: victim } }) => {
          if (!victim.isIn()) return event.finish()
          victim
            .chooseToDiscard('he', { type: 'equip' }, '弃置一张装备牌，或受到一点伤害')
            .set('$worth', get.damageEffect(victim, player, victim) < 0 ? (victim.hp === 1 ? 10 : 9) : 0)
            .set('ai', (card) => _status.event.$worth && _status.event.$worth - get.value(card))
        },
        ({ trigger, result }) => {
          if (!result.bool) trigger.player.damage()
        },
      ],
    },
  },
  texts: {
    gz_yuejin: '乐进',
    gzxiaoguo: '骁果',
    gzxiaoguo_info: '其他角色的结束阶段，你可以弃置一张基本牌，令该角色选择一项：1.弃置一张装备牌；2.受到你造成的1点伤害。',
  },
}
