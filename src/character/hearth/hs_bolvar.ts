export const hs_bolvar: Character = {
  entry: ['male', 'wei', 4, ['yuanzheng', 'bzhuiji']],
  intro: '王国的摄政，远征北地的圣骑士。龙火没能烧死他，只把他变成了永远燃烧的守望者。',
  skills: {
    yuanzheng: {
      trigger: { player: 'useCardToBegin' },
      direct: true,
      filter: ({ target }, player) => target && target !== player && get.distance(player, target) > 1 && target.countCards('he') > 0,
      content: [
        ({ player, trigger }) =>
          player
            .discardPlayerCard(trigger.target, 'hej', get.prompt('yuanzheng', trigger.target))
            .set('logSkill', ['yuanzheng', trigger.target]),
      ],
    },
    bzhuiji: {
      trigger: { global: 'dieAfter' },
      logTarget: 'source',
      filter: ({ source }, player) => source !== player && source?.isAlive(),
      check: ({ source }, player) => get.attitude(player, source) <= 0,
      content: [({ player }) => player.draw(2), ({ player, trigger }) => player.useCard({ name: 'juedou' }, trigger.source)],
      ai: { threaten: 1.5, expose: 0.1 },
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
  },
  texts: {
    hs_bolvar: '伯瓦尔',
    yuanzheng: '远征',
    yuanzheng_info: '当你使用的牌对距离1以外的角色生效前，你可以弃置其区域里的一张牌。',
    bzhuiji: '追击',
    bzhuiji_info: '当一名角色被其他角色杀死后，你可以摸两张牌，并视为对杀死他的角色使用一张【决斗】。',
    byuhuo: '浴火',
    byuhuo_info:
      '觉醒技，当你进入濒死状态时，你将体力值和体力上限变为2并翻至背面，不能成为其他角色使用牌的目标，直到你的下个准备阶段；届时你对所有其他角色各造成2点火焰伤害。',
    byuhuo2: '浴火',
  },
}
