export const swd_tuwei: Character = {
  entry: ['male', 'shu', 3, ['zhanlu', 'susheng']],
  pairs: ['swd_hengai'],
  intro: '飞羽中沉默寡言的医者，总以斗篷遮身。他是横艾以仙术点化而成的人，能以甘露疗伤，甚至唤回将逝的生命。',
  skills: {
    zhanlu: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filter: (_event, player) => player.countCards('he', { suit: 'spade' }) > 0,
      filterCard: { suit: 'spade' },
      check: (card) => 10 - get.value(card),
      filterTarget: (_card, _player, target) => target.isDamaged(),
      selectTarget: [1, 3],
      content: [({ target }) => target.recover()],
      ai: {
        order: 10,
        threaten: 2,
        result: {
          target: (player, target) =>
            target === player && player.countCards('h') > player.hp ? 20 : get.recoverEffect(target, player, target),
        },
      },
    },
    susheng: {
      alter: true,
      trigger: { global: 'dieBefore' },
      direct: true,
      filter: (_event, player) =>
        !player.hasSkill('susheng2') && player.countCards('h', get.is.altered('susheng') ? { color: 'red' } : null) > 0,
      content: [
        ({ player, trigger: { player: dying } }) => {
          const attitude = get.attitude(player, dying)
          player
            .askDiscard({
              target: dying,
              filterCard: (card) => !get.is.altered('susheng') || get.color(card) === 'red',
              check: (card) => (_status.event.$cares ? get.unuseful2(card) : 0),
            })
            .set('$cares', attitude > 3 || (attitude > 1 && player.countCards('h') > 2))
        },
        ({ player, trigger }) => {
          const saved = trigger.player
          trigger.cancel()
          saved.maxHp = Math.max(1, saved.maxHp)
          saved.hp = 1
          saved.update()
          player.addTempSkill('susheng2')
        },
      ],
      ai: { threaten: 2 },
    },
    susheng2: {},
  },
  texts: {
    swd_tuwei: '徒维',
    zhanlu: '沾露',
    zhanlu_info: '出牌阶段限一次，你可以弃置一张黑桃牌，令至多三名角色各回复1点体力。',
    susheng: '苏生',
    susheng_info: '每回合限一次，当一名角色即将死亡时，你可以弃置一张手牌，防止其死亡并将其体力值变为1。',
    susheng_info_alter: '每回合限一次，当一名角色即将死亡时，你可以弃置一张红色手牌，防止其死亡并将其体力值变为1。',
  },
}
