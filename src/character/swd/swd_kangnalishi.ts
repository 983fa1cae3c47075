export const swd_kangnalishi: Character = {
  entry: ['male', 'qun', 1, ['busi', 'xuying', 'yinguo']],
  intro: '披着教士外衣的阴谋家，暗中侍奉魔王。他的肉身早已只剩虚影，屡死而不灭，最善颠倒因果、玩弄人心。',
  skills: {
    busi: {
      trigger: { player: 'dying' },
      forced: true,
      unique: true,
      priority: 7,
      filter: (_event, player) => player.hp <= 0,
      content: [
        ({ player }) => player.judge((card) => (get.suit(card) === 'spade' ? -1 : 1)),
        ({ player, result }) => {
          if (!result.bool) return
          player.recover(1 - player.hp)
          player.turnOver(true)
        },
      ],
      ai: { threaten: 0.8 },
    },
    xuying: {
      trigger: { player: 'damageBefore' },
      forced: true,
      unique: true,
      filter: (event, player) => event.player === player,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          if (player.countCards('h')) player.loseHp()
        },
      ],
      ai: {
        effect: {
          target: (card, _player, target) => {
            if (get.tag(card, 'damage') && !target.countCards('h')) return 0
          },
        },
      },
    },
    yinguo: {
      trigger: { global: 'damageBefore' },
      direct: true,
      unique: true,
      priority: 6,
      global: 'yinguo3',
      filter: ({ player: hurt, source }, player) =>
        source && source !== player && hurt !== player && player.countCards('he') > 0 && !player.hasSkill('yinguo2'),
      content: [
        ({ player, trigger: { player: hurt, source } }) => {
          const pays =
            get.attitude(player, hurt) > 0 &&
            get.attitude(player, source) < 0 &&
            get.damageEffect(hurt, source, player) < get.damageEffect(source, hurt, player)
          player.askDiscard({
            position: 'he',
            worth: pays && 10,
            prompt: `是否将伤害来源（${get.translation(source)}）和目标（${get.translation(hurt)}）对调？`,
          })
        },
        ({ player, trigger }) => {
          Object.assign(trigger, { player: trigger.source, source: trigger.player })
          player.addTempSkill('yinguo2', ['damageAfter', 'damageCancelled', 'damageZero'])
          trigger.refire()
        },
      ],
      ai: { threaten: 10, expose: 0.5 },
    },
    yinguo2: {},
    yinguo3: {
      ai: {
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage') || target.hasSkill('yinguo')) return
            const canRedirect = (seat: Player): unknown =>
              seat.hasSkill('yinguo') && seat.countCards('he') && get.attitude(seat, player) < 0 && get.attitude(seat, target) > 0
            if (game.hasPlayer(canRedirect)) return [0, 0, 0, -1]
          },
        },
      },
    },
  },
  texts: {
    swd_kangnalishi: '康那里士',
    busi: '不死',
    busi_info: '锁定技，当你进入濒死状态时，你进行判定：若不为黑桃，你将体力回复至1点并翻至背面。',
    xuying: '虚影',
    xuying_info: '锁定技，每当你即将受到伤害，防止之；若你有手牌，你失去1点体力。',
    yinguo: '因果',
    yinguo_info: '每当其他角色即将受到来源不是你的伤害，你可以弃置一张牌，将伤害的来源与目标对调。',
  },
}
