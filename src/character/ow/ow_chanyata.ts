export const ow_chanyata: Character = {
  entry: ['male', 'qun', 3, ['xie', 'luan', 'sheng']],
  intro:
    '在雪山寺院中悟道的机械僧侣，相信机器与人拥有同样的灵魂。他不愿空谈教义，于是下山云游，九颗法珠绕身而转，给迷途者带去和谐，也让行凶者自尝纷乱。',
  skills: {
    xie: {
      unique: true,
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h', { suit: 'heart' }) > 0,
      filterCard: { suit: 'heart' },
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('xie2'),
      check: (card) => 7 - get.value(card),
      content: [
        // There is only one orb of each kind, so its previous holder loses it.
        ({ event, player, target }) => {
          const orb = event.name + '2'
          game.findPlayer((seat) => seat.hasSkill(orb))?.removeSkill(orb)
          target.storage[orb] = player
          target.addSkill(orb)
        },
      ],
      // `since` is the turn in which the orb first took effect. For a new orb, `since` is 'now'.
      $countTurnsLeft: (since: unknown): number => (typeof since === 'number' ? (6 - ((game.phaseNumber - since) % 6)) % 6 : 0),
      $isDue: (since: unknown, isOwnTurn: boolean): boolean =>
        typeof since === 'number' ? game.phaseNumber > since && !lib.skill.xie.$countTurnsLeft(since) : since === 'now' && isOwnTurn,
      $describeOrb: (effect: string, giver: Player, since: unknown): string => {
        const left = lib.skill.xie.$countTurnsLeft(since)
        const next = typeof since === 'number' ? `（下次生效于${left ? left + '回合后' : '本回合'}）` : ''
        return `每隔六回合${effect}一点体力，直到${get.translation(giver)}死亡${next}`
      },
      ai: {
        expose: 0.2,
        order: 9.1,
        threaten: 2,
        result: {
          target: (player, target) =>
            game.hasPlayer((seat) => seat.hasSkill('xie2') && get.recoverEffect(seat, player, player) > 0)
              ? 0
              : get.recoverEffect(target, player, target),
        },
      },
    },
    xie2: {
      mark: true,
      init: (player) => void (player.storage.xie = 'now'),
      intro: { content: (giver: Player, player: Player) => lib.skill.xie.$describeOrb('回复', giver, player.storage.xie) },
      onremove: ['xie', 'xie2', 'xie2_markcount'],
      group: ['xie3', 'xie4'],
      trigger: { global: 'phaseEnd' },
      forced: true,
      filter: (event, player) => lib.skill.xie.$isDue(player.storage.xie, event.player === player),
      content: [
        ({ player }) => {
          if (player.storage.xie === 'now') player.storage.xie = game.phaseNumber
          player.recover()
        },
      ],
    },
    xie3: {
      trigger: { global: 'phaseBegin' },
      silent: true,
      content: [
        ({ player }) => {
          player.storage.xie2_markcount = lib.skill.xie.$countTurnsLeft(player.storage.xie)
          player.updateMarks()
        },
      ],
    },
    xie4: {
      trigger: { global: 'dieAfter' },
      silent: true,
      filter: (event, player) => event.player === player.storage.xie2,
      content: [
        ({ player }) => {
          game.log(player, '解除了', '【谐】')
          player.removeSkill('xie2')
        },
      ],
    },
    luan: {
      inherit: 'xie',
      filter: (_event, player) => player.countCards('h', { suit: 'spade' }) > 0,
      filterCard: { suit: 'spade' },
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('luan2'),
      ai: {
        expose: 0.2,
        order: 9.1,
        threaten: 2,
        result: {
          target: (player, target) =>
            game.hasPlayer((seat) => seat.hasSkill('luan2') && get.attitude(player, seat) < 0) ? 0 : target.hp === 1 ? 0.5 : -1,
        },
      },
    },
    luan2: {
      mark: true,
      intro: { content: '受到的伤害后流失一点体力，直到首次进入濒死状态' },
      group: ['luan3', 'luan4'],
      trigger: { player: 'damageEnd' },
      forced: true,
      content: [({ player }) => player.loseHp()],
      ai: { threaten: 1.2 },
    },
    luan3: {
      trigger: { player: 'dyingAfter' },
      silent: true,
      content: [
        ({ player }) => {
          game.log(player, '解除了', '【乱】')
          player.removeSkill('luan2')
        },
      ],
    },
    luan4: { inherit: 'luan3', trigger: { global: 'dieAfter' }, filter: (event, player) => event.player === player.storage.luan2 },
    sheng: {
      unique: true,
      limited: true,
      animationColor: 'metal',
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.sheng,
      filterTarget: (_card, _player, target) => target.isDamaged(),
      selectTarget: [1, Infinity],
      contentBefore: [
        ({ player }) => {
          player.turnOver()
          player.addSkill('sheng2')
          player.awakenSkill('sheng')
        },
      ],
      content: [({ target }) => target.recover()],
      ai: {
        order: 1,
        result: {
          target: (player, target) => {
            const friends = game.filterPlayer((seat) => get.attitude(player, seat) > 0)
            const healthyCount = friends.filter((seat) => !seat.isDamaged()).length
            const criticalCount = friends.filter((seat) => seat.isDamaged() && seat.hp <= 1).length
            const isWorthwhile = player.hp === 1 || (!player.hasUnknown() && (criticalCount >= 2 || healthyCount <= criticalCount))
            return isWorthwhile ? get.recoverEffect(target, player, target) : 0
          },
        },
      },
    },
    sheng2: {
      trigger: { player: 'phaseBegin' },
      silent: true,
      content: [({ player }) => player.removeSkill('sheng2')],
      mod: { targetEnabled: (_card, player, target) => (player === target ? undefined : false) },
    },
  },
  texts: {
    ow_chanyata: '禅雅塔',
    xie: '谐',
    xie_info:
      '出牌阶段，你可以弃置一张红桃手牌，将“谐”移给一名其他角色：其下个结束阶段回复1点体力，此后每隔六回合回复1点体力，直到你死亡。场上至多有一个“谐”。',
    xie2: '谐',
    luan: '乱',
    luan_info:
      '出牌阶段，你可以弃置一张黑桃手牌，将“乱”移给一名其他角色：其每次受到伤害后失去1点体力，直到其进入濒死状态或你死亡。场上至多有一个“乱”。',
    luan2: '乱',
    sheng: '圣',
    sheng_info: '限定技，出牌阶段，你可以翻面，令任意名已受伤的角色各回复1点体力；直到你的下回合开始，你不能成为其他角色的牌的目标。',
  },
}
