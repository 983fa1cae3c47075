export const liuchen: Character = {
  entry: ['male', 'shu', 4, ['zhanjue', 'qinwang'], ['zhu']],
  pairs: ['liushan'],
  intro: '刘禅的第五子，封北地王。邓艾兵临成都时，他力主父子君臣背城一战，同死社稷。刘禅不听而出降，他到昭烈庙中痛哭，先杀妻儿，然后自尽。',
  skills: {
    zhanjue: {
      audio: 2,
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h') > 0 && !(player.storage.zhanjue >= 2),
      filterCard: true,
      selectCard: -1,
      viewAs: { name: 'juedou' },
      group: ['zhanjue2', 'zhanjue3', 'zhanjue4'],
      onremove: true,
      ai: {
        damage: true,
        order: 1,
        effect: {
          player: (_card, player, target) => {
            if (_status.event.skill !== 'zhanjue' || !target) return
            const isCostly = player.countCards('h') >= 3 || player.countCards('h', 'tao') > 0
            if (isCostly || target.countCards('h') >= 3 || target.countCards('h', 'sha') > 1) return 'zeroplayertarget'
          },
        },
      },
    },
    zhanjue2: { trigger: { player: 'phaseBefore' }, silent: true, content: [({ player }) => void (player.storage.zhanjue = 0)] },
    zhanjue3: {
      trigger: { player: 'damageAfter', source: 'damageAfter' },
      silent: true,
      filter: (event) => event.getParent().skill === 'zhanjue',
      content: [({ player, trigger }) => void (player.storage.zhanjue2 = trigger.player)],
    },
    zhanjue4: {
      trigger: { player: 'juedouAfter' },
      silent: true,
      filter: ({ skill }) => skill === 'zhanjue',
      content: [
        ({ player }) => {
          const { storage } = player
          const hurt: Player | undefined = storage.zhanjue2
          const count = hurt === player ? 2 : 1
          delete storage.zhanjue2
          storage.zhanjue = (storage.zhanjue ?? 0) + count
          if (hurt !== player && hurt?.isAlive()) game.asyncDraw([player, hurt])
          else player.draw(count)
        },
      ],
    },
    qinwang: {
      zhuSkill: true,
      unique: true,
      group: ['qinwang1', 'qinwang2'],
      subSkill: { ai: {} },
      $canAskVassals: (player: Player) =>
        player.hasZhuSkill('qinwang') && game.hasPlayer((seat) => seat !== player && seat.group === 'shu'),
      /** The AI's value of discarding this card, or 0 if no vassal is likely to respond. */
      $getDiscardValue: (card: Card, player: Player) => {
        const isLikelyToRespond = (seat: Player): boolean =>
          seat !== player &&
          seat.group === 'shu' &&
          get.attitude(seat, player) > 1 &&
          seat.countCards('h') >= (seat.countCards('h', 'sha') ? 3 : 4)
        return game.hasPlayer(isLikelyToRespond) ? 5 - get.value(card) : 0
      },
    },
    qinwang1: {
      audio: 2,
      trigger: { player: 'chooseToRespondBegin' },
      direct: true,
      filter: (event, player) =>
        !event.responded && player.countCards('he') > 0 && lib.skill.qinwang.$canAskVassals(player) && event.accepts({ name: 'sha' }),
      content: [
        ({ player, trigger }) =>
          player
            .askDiscard({
              position: 'he',
              check: (card) => (_status.event.$nested ? 0 : lib.skill.qinwang.$getDiscardValue(card, _status.event.player)),
              skill: 'qinwang',
            })
            .set('$nested', !!(player.storage.jijianging || trigger.jijiang)),
        ({ event, player }) => {
          player.storage.jijianging = true
          event.$call = player
            .callGroup('shu', { name: 'sha' }, `是否替${get.translation(player)}打出一张杀？`)
            .set('jijiang', true)
            .set('autochoose', lib.filter.autoRespondSha)
            .set('ai', () => get.attitude(_status.event.player, _status.event.source) - 2)
        },
        ({ event, player, trigger, result }) => {
          player.storage.jijianging = false
          if (!result.bool) return
          Object.assign(trigger, { result, responded: true, animate: false })
          event.$call.called.draw()
        },
      ],
    },
    qinwang2: {
      inherit: 'jijiang2',
      audio: 2,
      position: 'he',
      filterCard: true,
      prompt: '弃置一张牌并选择一名角色，其他蜀势力角色可以替你对其使用一张杀',
      filter: (event, player) =>
        lib.skill.qinwang.$canAskVassals(player) && event.accepts({ name: 'sha' }) && lib.filter.cardUsable({ name: 'sha' }, player),
      check: (card) => lib.skill.qinwang.$getDiscardValue(card, _status.event.player),
      content: [
        ({ event, player, target }) => void (event.$call = lib.skill.jijiang2.$askVassals(player, target)),
        ({ event, player, target, result }) => {
          if (result.bool) event.$call.called.draw()
          else player.addTempSkill('qinwang_ai')
          lib.skill.jijiang2.$useVassalAttack(player, target, result)
        },
      ],
      ai: {
        order: () => get.order({ name: 'sha' }) - 0.1,
        result: {
          target: (player, target) =>
            player.hasSkill('jijiang3') || player.hasSkill('qinwang_ai') ? 0 : get.effect(target, { name: 'sha' }, player, target),
        },
      },
    },
  },
  texts: {
    liuchen: '刘谌',
    zhanjue: '战绝',
    zhanjue_info:
      '出牌阶段，你可以将所有手牌当【决斗】使用，结算后你与因此受伤的角色各摸一张牌；若你本回合已以此法摸了至少两张牌，此技能本回合失效。',
    qinwang: '勤王',
    qinwang_info:
      '主公技，当你需要使用或打出【杀】时，你可以弃置一张牌，令其他蜀势力角色依次选择是否替你打出一张【杀】；这样做的角色摸一张牌。',
    qinwang1: '勤王',
    qinwang2: '勤王',
    qinwang2_info: '弃置一张牌，令其他蜀势力角色依次选择是否替你使用一张【杀】；这样做的角色摸一张牌。',
  },
}
