export const xin_xushu: Character = {
  entry: ['male', 'shu', 3, ['xinwuyan', 'xinjujian']],
  skills: {
    xinwuyan: {
      audio: 2,
      trigger: { source: 'damageBefore', player: 'damageBefore' },
      forced: true,
      priority: 15,
      filter: ({ card }) => card && get.type2(card) === 'trick',
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        notrick: true,
        notricksource: true,
        effect: {
          target: (card) => (get.type(card) === 'trick' && get.tag(card, 'damage') ? 'zeroplayertarget' : undefined),
          player: (card) => (get.type(card) === 'trick' && get.tag(card, 'damage') ? 'zeroplayertarget' : undefined),
        },
      },
    },
    xinjujian: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.hasCard((card) => get.type(card) !== 'basic', 'he'),
      content: [
        ({ player }) =>
          player.askCardTarget({
            position: 'he',
            filterCard: (card) => get.type(card) !== 'basic',
            check: (card) => (get.type(card) === 'trick' && get.tag(card, 'damage') ? 20 : 9 - get.value(card)),
            filter: lib.filter.notMe,
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return attitude > 0 ? attitude + (target.isTurnedOver() ? 3 : 0) + (target.hp === 1 ? 3 : 0) : attitude
            },
          }),
        ({ event, target }) => {
          const controls = ['draw_card']
          if (target.isDamaged()) controls.push('recover_hp')
          if (target.isLinked() || target.isTurnedOver()) controls.push('reset_character')
          if (controls.length === 1) return void (event._result = { control: 'draw_card' } as Result)
          target
            .chooseControl(controls)
            .set('prompt', '举荐：选择一项（摸牌为两张）')
            .set('ai', (_event, seat) => {
              if (seat.isTurnedOver()) return 'reset_character'
              const isLow = seat.hp === 1 || (seat.hp === 2 && seat.countCards('h') > 1)
              return isLow && seat.maxHp > 2 ? 'recover_hp' : 'draw_card'
            })
        },
        ({ target, result: { control } }) => {
          if (control === 'recover_hp') target.recover()
          else if (control === 'draw_card') target.draw(2)
          else {
            target.turnOver(false)
            target.link(false)
          }
        },
      ],
      ai: { expose: 0.2, threaten: 1.4 },
    },
    wuyan: {
      audio: 2,
      trigger: { target: 'useCardToBefore', player: 'useCardToBefore' },
      forced: true,
      priority: 15,
      filter: ({ player: user, target, card, finished }) => !finished && target && target !== user && get.type(card) === 'trick',
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        effect: {
          target: (card, player, target) => (get.type(card) === 'trick' && player !== target ? 'zeroplayertarget' : undefined),
          player: (card, player, target) => (get.type(card) === 'trick' && player !== target ? 'zeroplayertarget' : undefined),
        },
      },
    },
    jujian: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      selectCard: [1, 3],
      filterTarget: (_card, player, target) => target !== player,
      check: (card) => {
        const { player } = _status.event
        if (get.type(card) === 'trick') return 10
        return (player.countCards('h') - player.hp > ui.selected.cards.length ? 8 : 4) - get.value(card)
      },
      content: [
        ({ player, target, cards }) => {
          target.draw(cards.length)
          if (cards.length === 3 && new Set(cards.map((card) => get.type2(card))).size === 1) player.recover()
        },
      ],
      ai: { expose: 0.2, order: 1, result: { target: 1 } },
    },
  },
  texts: {
    xin_xushu: '徐庶',
    xinwuyan: '无言',
    xinwuyan_info: '锁定技，防止你以锦囊牌造成的伤害和锦囊牌对你造成的伤害。',
    xinjujian: '举荐',
    xinjujian_info: '结束阶段，你可以弃置一张非基本牌，令一名其他角色选择一项：1.摸两张牌；2.回复1点体力；3.复原其武将牌。',
    wuyan: '无言',
    wuyan_info: '锁定技，你使用的普通锦囊牌对其他角色无效；其他角色使用的普通锦囊牌对你无效。',
    jujian: '举荐',
    jujian_info: '出牌阶段限一次，你可以弃置至多三张牌，令一名其他角色摸等量的牌；若你弃置了三张类别相同的牌，你回复1点体力。',
  },
}
