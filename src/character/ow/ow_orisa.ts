export const ow_orisa: Character = {
  entry: ['female', 'wu', 4, ['qianggu', 'woliu']],
  intro:
    '一位天才少女用退役的防卫机体拼装出来的守护者。她对世事还很懵懂，常常好心办错事，却把保护城里的每一个人当作天职，危险来临时总是稳稳地挡在最前面。',
  skills: {
    woliu: {
      unique: true,
      forceunique: true,
      trigger: { player: 'phaseEnd' },
      direct: true,
      group: 'woliu_clear',
      content: [
        ({ player }) =>
          player.askTarget({
            count: [1, 2],
            filter: lib.filter.notMe,
            ai: (target, player) => (get.attitude(player, target) < 0 ? get.effect(target, { name: 'sha' }, player, player) : 0),
          }),
        ({ player, targets }) => {
          for (const seat of [player, ...targets]) {
            seat.storage.woliu2 = [player, ...targets]
            seat.addSkill('woliu2')
            seat.updateMarks()
          }
        },
      ],
      subSkill: {
        clear: {
          trigger: { player: ['dieBegin', 'phaseBegin'] },
          silent: true,
          content: [() => game.players.forEach((seat) => seat.hasSkill('woliu2') && seat.removeSkill('woliu2'))],
        },
      },
    },
    woliu2: {
      mark: true,
      intro: { content: 'players' },
      trigger: { global: 'useCard' },
      forced: true,
      popup: false,
      group: 'woliu2_die',
      /** Returns the linked seats that are not yet targets of the attack. */
      $findUntargetedLinks: ({ player: user, targets }: GameEvent, player: Player): Player[] =>
        (player.storage.woliu2 ?? []).filter((seat: Player) => seat.isIn() && seat !== user && !targets.includes(seat)),
      filter: (event, player) =>
        event.card.name === 'sha' &&
        !event.finished &&
        event.targets.includes(player) &&
        lib.skill.woliu2.$findUntargetedLinks(event, player).length > 0,
      content: [
        () => game.delayx(),
        ({ player, trigger }) => {
          const seats = lib.skill.woliu2.$findUntargetedLinks(trigger, player)
          player.logSkill('woliu2', seats)
          trigger.addTargets(seats)
        },
      ],
      onremove: (player) => {
        delete player.storage.woliu2
        for (const seat of game.players) if (seat.storage.woliu2?.remove(player)) seat.updateMarks()
      },
      subSkill: { die: { trigger: { player: 'dieBegin' }, silent: true, content: [({ player }) => player.removeSkill('woliu2')] } },
      ai: {
        effect: {
          target: (card, player, target) => {
            const linked: Player[] | undefined = target.storage.woliu2
            if (_status.woliu2_temp || card.name !== 'sha' || !linked) return
            _status.woliu2_temp = true
            const sum = linked
              .filter((seat) => seat.isIn() && seat !== player && seat !== target)
              .reduce((sum, seat) => sum + Math.sign(get.effect(seat, card, player, target)), 0)
            delete _status.woliu2_temp
            if (target.hasSkill('qianggu2') && get.attitude(player, target) > 0) return [0, sum]
            if (target.hp !== 1 || target.hasShan()) return [1, sum]
          },
        },
      },
    },
    qianggu: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he') >= 2,
      position: 'he',
      filterCard: true,
      selectCard: 2,
      check: (card) => 8 - get.value(card),
      content: [
        ({ player }) => {
          player.changeHujia(2)
          player.addTempSkill('qianggu2', { player: 'phaseBegin' })
        },
      ],
      ai: { order: 2.5, result: { player: 1 } },
    },
    qianggu2: {
      mark: true,
      intro: { content: '其他角色对你使用杀时需要弃置一张基本牌，否则杀对你无效' },
      trigger: { target: 'useCardToBefore' },
      forced: true,
      filter: ({ card, finished }) => card.name === 'sha' && !finished,
      content: [
        ({ player, trigger: { player: user, card } }) => {
          const gain = player.hasSkill('woliu2') ? -get.attitude(user, player) : get.effect(player, card, user, user)
          user
            .chooseToDiscard(`强固：弃置一张基本牌，否则杀对${get.translation(player)}无效`, { type: 'basic' })
            .set('$pays', gain > 0)
            .set('ai', (card) => (_status.event.$pays ? 10 - get.value(card) : 0))
        },
        ({ trigger, result }) => {
          if (!result?.bool) trigger.cancel()
        },
      ],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (card.name !== 'sha' || _status.event.name === 'qianggu2' || get.attitude(player, target) > 0) return
            const basics = player.getCards('h', { type: 'basic' })
            if (basics.length < 2) return 0
            if (player.hasSkill('jiu') || player.hasSkill('tianxianjiu')) return
            const isTight = basics.length <= 3 && player.countCards('h', 'sha') <= 1
            return isTight && !basics.some((held) => held.name !== 'sha' && get.value(held) < 7) ? 0 : [1, 0, 1, -0.5]
          },
        },
      },
    },
  },
  texts: {
    ow_orisa: '奥丽莎',
    woliu: '涡流',
    woliu_info:
      '结束阶段，你可以将自己与至多两名其他角色相连，直到你的下回合开始。其中任一角色成为【杀】的目标时，其余角色（使用者除外）也成为目标。',
    woliu2: '涡流',
    qianggu: '强固',
    qianggu_info:
      '出牌阶段限一次，你可以弃置两张牌并获得2点护甲。直到你的下回合开始，其他角色对你使用【杀】时须弃置一张基本牌，否则此【杀】对你无效。',
    qianggu2: '强固',
    qianggu2_bg: '固',
  },
}

declare global {
  interface Status {
    /** Set while the AI adds up the effects of a `sha` on linked seats, to prevent endless recursion. */
    woliu2_temp?: boolean
  }
}
