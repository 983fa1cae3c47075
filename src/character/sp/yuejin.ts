export const yuejin: Character = {
  entry: ['male', 'wei', 4, ['xiaoguo']],
  pairs: ['re_lidian'],
  intro: '字文谦，阳平卫国人，曹魏五子良将之一。身材短小而胆烈过人，随曹操征战，每每率先登城。后与张辽、李典同守合肥，官至右将军。',
  skills: {
    xiaoguo: {
      audio: 2,
      trigger: { global: 'phaseEnd' },
      direct: true,
      filter: (event, player) => event.player !== player && event.player.isAlive() && player.countCards('h', { type: 'basic' }) > 0,
      content: [
        ({ player, trigger: { player: victim } }) =>
          player
            .askDiscard({
              target: victim,
              filterCard: { type: 'basic' },
              check: (card) => (_status.event.$pays ? 8 - get.useful(card) : 0),
            })
            .set('$pays', Math.abs(get.attitude(player, victim)) >= 3 && get.damageEffect(victim, player, player) > 0),
        ({ event, player, trigger: { player: victim } }) => {
          if (!victim.isIn()) return event.finish()
          const price = lib.skill[event.name].$draws ? `弃置一张装备牌并令${get.translation(player)}摸一张牌` : '弃置一张装备牌'
          victim
            .chooseToDiscard('he', { type: 'equip' }, price + '，或受到一点伤害')
            .set('$hurts', get.damageEffect(victim, player, victim) < 0)
            .set('ai', (card) => {
              const { $hurts, player } = _status.event
              return $hurts ? (player.hp === 1 ? 10 : 9) - get.value(card) : 0
            })
        },
        ({ event, player, trigger, result }) => {
          if (!result.bool) trigger.player.damage('nocard')
          else if (lib.skill[event.name].$draws) player.draw()
        },
      ],
      /** Whether the owner draws a card when the victim discards equipment. */
      $draws: true,
      ai: { expose: 0.3, threaten: 1.3 },
    },
  },
  texts: {
    yuejin: '乐进',
    xiaoguo: '骁果',
    xiaoguo_info: '其他角色的结束阶段，你可以弃置一张基本牌，令其选择一项：弃置一张装备牌并令你摸一张牌；或受到你造成的1点伤害。',
  },
}
