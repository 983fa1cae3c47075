/** Unused skills that deal or prevent damage. */
export default {
  skill: {
    lianzhan2: {},
    shengdun_old: {
      trigger: { player: 'phaseBegin' },
      silent: true,
      priority: 10,
      group: 'shengdun_old2',
      content: [({ player }) => void delete player.storage.shengdun],
    },
    shengdun_old2: {
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: ({ num }, player) => num > 0 && !player.storage.shengdun,
      content: [
        ({ player, trigger }) => {
          trigger.num--
          player.storage.shengdun = true
        },
      ],
    },
    qingtian_old: {
      trigger: { player: 'recoverBefore' },
      forced: true,
      filter: ({ num, finished }, player) => num > 0 && !finished && player.hp > 0,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.changeHujia(trigger.num)
        },
      ],
      ai: { neg: true },
    },
    yuanzheng_old: {
      trigger: { player: 'useCardToBegin' },
      direct: true,
      filter: (event, player) =>
        event.target &&
        event.target !== player &&
        get.distance(player, event.target, 'attack') > 1 &&
        event.getParent(2).name !== 'yuanzheng_old',
      content: [
        ({ player, trigger }) =>
          player
            .chooseControl('draw_card', '出杀', 'cancel2')
            .set('prompt', `是对${get.translation(trigger.target)}发动否发动【远征】？`)
            .set('choice', get.effect(trigger.target, { name: 'sha' }, player, player) > 0 ? 1 : 0)
            .orEnd(),
        ({ player, trigger, result }) => {
          const attacks = result.control === '出杀'
          player.logSkill('yuanzheng', attacks ? trigger.target : undefined)
          if (attacks) player.useCard({ name: 'sha' }, trigger.target, false).animate = false
          else player.draw()
        },
      ],
    },
    byuhuo: {
      unique: true,
      mark: true,
      skillAnimation: true,
      animationColor: 'fire',
      init: (player) => void (player.storage.byuhuo = false),
      intro: {
        content: (used: boolean, player: Player) =>
          !used
            ? '未发动'
            : player.hasSkill('byuhuo2')
              ? '不能成为其他角色卡牌的目标；在下一准备阶段，对所有其他角色造成两点火焰伤害'
              : '已发动',
      },
      trigger: { player: 'dying' },
      forced: true,
      priority: 6,
      filter: (_event, player) => player.hp <= 0 && !player.storage.byuhuo,
      content: [
        ({ player }) => {
          player.storage.byuhuo = true
          player.addSkill('byuhuo2')
          player.hp = player.maxHp = 2
          player.update()
          player.turnOver(true)
        },
      ],
      ai: { threaten: (_player, target) => (target.storage.byuhuo ? 1 : 0.6) },
    },
    byuhuo2: {
      mod: { targetEnabled: (_card, player, target) => (player === target ? undefined : false) },
      trigger: { player: 'phaseBegin' },
      forced: true,
      content: [
        ({ player }) => {
          const others = game.filterPlayer((seat) => seat !== player).sortBySeat(player)
          player.unmarkSkill('byuhuo')
          player.line(others, 'fire')
          for (const seat of others) seat.damage(2, 'fire')
        },
        ({ player }) => player.removeSkill('byuhuo2'),
      ],
    },
    moxue_old: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => !player.isMaxHp(),
      logTarget: (_event, player) => game.filterPlayer((seat) => seat.hp > player.hp),
      content: [
        ({ event, player }) => void (event.targets = game.filterPlayer((seat) => seat.hp > player.hp).sortBySeat(player)),
        ({ event, player, targets }) => {
          const seat = (event.target = targets.shift()!)
          if (!seat) return event.finish()
          event.$asked = seat.isIn() && seat.countCards('he', { color: 'black' }) > 0
          if (event.$asked)
            seat
              .chooseCard('he', { color: 'black' }, `交给${get.translation(player)}一张黑色牌，或失去一点体力`)
              .set('$price', get.attitude(seat, player) > 0 ? 10 : 7)
              .set('ai', (card) => _status.event.$price - get.value(card))
        },
        ({ event, player, target, result }) => {
          if (event.$asked && result.bool) target.give(result.cards, player)
          else target.loseHp()
          event.goto(1)
        },
      ],
    },
    zuzhou_old: {
      trigger: { source: 'damageEnd', player: 'damageEnd' },
      $getOtherSeat: (event: GameEvent, player: Player) => (event.player === player ? event.source : event.player),
      filter: (event, player) => lib.skill.zuzhou_old.$getOtherSeat(event, player)?.isAlive(),
      check: (event, player) => get.attitude(player, lib.skill.zuzhou_old.$getOtherSeat(event, player)) < 0,
      prompt: (event, player) => get.prompt('zuzhou', lib.skill.zuzhou_old.$getOtherSeat(event, player)),
      content: [
        ({ event, player, trigger }) => {
          event.target = lib.skill.zuzhou_old.$getOtherSeat(trigger, player)
          event.target.judge((card) => (get.color(card) === 'black' ? -1 : 0))
        },
        ({ target, result }) => {
          if (result.color === 'black') target.loseHp()
        },
      ],
      ai: { expose: 0.1, threaten: 1.3 },
    },
    tzhenji: {
      trigger: { player: 'discardAfter' },
      direct: true,
      filter: ({ cards }, player) => !player.hasSkill('tzhenji2') && cards.some((card) => get.color(card) === 'black'),
      content: [
        ({ player }) =>
          player.askTarget({
            line: 'thunder',
            ai: (target, player) => get.damageEffect(target, player, player, 'thunder') - Number(get.attitude(player, target) > 0),
          }),
        ({ player, target }) => {
          player.addTempSkill('tzhenji2')
          game.delay(0.5)
          target.randomDiscard()
          target.damage('thunder')
        },
      ],
      ai: {
        threaten: 1.2,
        expose: 0.3,
        effect: { target: (card, _player, target) => (get.tag(card, 'loseCard') && target.countCards('he') ? 0.7 : undefined) },
      },
    },
    tzhenji2: {},
    tzhenji_old: {
      trigger: { player: ['useCard', 'respondEnd'] },
      direct: true,
      filter: ({ card }) => get.suit(card) === 'spade',
      content: [
        ({ player }) => player.askTarget({ skill: 'tzhenji', ai: (target, player) => get.damageEffect(target, player, player, 'thunder') }),
        ({ target }) => target.judge(),
        ({ event, target, result }) => {
          target.damage(result.color === 'red' ? 'fire' : 'thunder')
          if (result.color === 'red') event.finish()
        },
        ({ player, target }) => {
          target.randomDiscard()
          player.randomDiscard()
        },
      ],
    },
  },
  translate: {
    byuhuo: '浴火',
    byuhuo_info:
      '觉醒技，当你进入濒死状态时，你将体力值和体力上限变为2并翻至背面，不能成为其他角色使用牌的目标，直到你的下个准备阶段；届时你对所有其他角色各造成2点火焰伤害。',
    byuhuo2: '浴火',
    tzhenji: '震击',
    tzhenji_info: '每回合限一次，当你弃置黑色牌后，你可以随机弃置一名角色的一张牌，并对其造成1点雷电伤害。',
  },
} satisfies Partial<CharacterPack>
