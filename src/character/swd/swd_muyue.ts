export const swd_muyue: Character = {
  entry: ['female', 'wei', 3, ['xingzhui', 'lingxian', 'shouyin']],
  intro: '来自天外华胥之国的少女，不谙人情，神色淡漠。她肩负守护封印的使命，在与司空宇同行的日子里渐渐懂得了悲喜。',
  skills: {
    xingzhui: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
      $reducesDistance: ({ name }: CardLike): boolean => {
        const { attackFrom = 0, globalFrom = 0 } = lib.card[name]?.distance ?? {}
        return attackFrom < 0 || globalFrom < 0
      },
      check: (card) => (lib.skill.xingzhui.$reducesDistance(card) ? 10 : 7 - get.value(card)),
      content: [
        ({ player, target, cards }) => {
          const type = get.type(cards[0], 'trick')
          target
            .chooseToDiscard(
              'he',
              `弃置一张牌${get.translation(type)}牌，或受到1点伤害`,
              (card) => get.type(card, 'trick') === _status.event.$type,
            )
            .set('$type', type)
            .set('$fears', get.damageEffect(target, player, target) < 0)
            .set('ai', (card) => (_status.event.$fears ? 8 - get.value(card) : 0))
        },
        ({ target, result }) => {
          if (!result.bool) target.damage()
        },
      ],
      ai: { order: 9, threaten: 2, expose: 0.2, result: { target: (player, target) => get.damageEffect(target, player) } },
    },
    lingxian: {
      trigger: { player: ['useCard', 'respond'] },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => get.distance(player, seat, 'attack') > 1),
      filter: ({ cards }, player) => _status.currentPhase !== player && get.itemtype(cards) === 'cards',
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return attitude > 3 ? attitude + Math.min(0.5, 5 - target.countCards('h')) : Math.max(0, attitude + 0.5)
            },
          }),
        ({ player, target }) => game.asyncDraw([player, target]),
      ],
      ai: {
        mingzhi: false,
        threaten: 0.8,
        expose: 0.1,
        effect: {
          target: (card, player, target) => {
            if (_status.currentPhase === player) return
            if (!game.hasPlayer((seat) => get.distance(player, seat, 'attack') > 1 && get.attitude(player, seat) >= 0)) return
            if (player === target && lib.skill.xingzhui.$reducesDistance(card)) return 0
            if (!target.hasFriend()) return
            if (get.tag(card, 'respondShan')) return lib.skill.hlingbo.$getResponseEffect(target, 'shan')
            if (get.tag(card, 'respondSha')) return lib.skill.hlingbo.$getResponseEffect(target, 'sha')
          },
        },
      },
    },
    shouyin: {
      alter: true,
      enable: 'chooseToUse',
      unique: true,
      limited: true,
      skillAnimation: 'epic',
      animationColor: 'water',
      $countHealing: (seat: Player): number => Math.min(seat.maxHp - seat.hp, get.is.altered('shouyin') ? 2 : Infinity),
      filter: ({ type }, player) => type === 'dying' && !player.storage.shouyin && !player.isTurnedOver(),
      content: [
        ({ player }) => {
          player.awakenSkill('shouyin')
          player.storage.shouyin = true
          player.turnOver()
        },
        ({ player }) => {
          for (const seat of game.filterPlayer((each) => each.isDamaged()).sortBySeat(player)) {
            seat.recover(lib.skill.shouyin.$countHealing(seat))
            player.line(seat, 'green')
          }
        },
      ],
      ai: {
        order: 1,
        save: true,
        expose: 0.3,
        skillTagFilter: (player) => !player.storage.shouyin,
        result: {
          player: (player) => {
            const { dying } = _status.event
            if (dying && dying !== player && get.attitude(player, dying) <= 0) return 0
            return game.countPlayer(
              (seat) => (Math.sign(get.attitude(player, seat)) * lib.skill.shouyin.$countHealing(seat)) / (1 + Math.max(0, seat.hp)) ** 0.2,
            )
          },
        },
      },
    },
  },
  texts: {
    swd_muyue: '沐月',
    xingzhui: '星坠',
    xingzhui_info: '出牌阶段限一次，你可以弃置一张牌，令一名有牌的其他角色弃置一张同类别的牌，否则你对其造成1点伤害。',
    lingxian: '凌仙',
    lingxian_info: '每当你于回合外使用或打出牌时，你可以与攻击范围外的一名角色各摸一张牌。',
    shouyin: '守印',
    shouyin_info: '限定技，当一名角色处于濒死状态时，若你正面朝上，你可以翻面，令所有角色回复全部体力。',
    shouyin_info_alter: '限定技，当一名角色处于濒死状态时，若你正面朝上，你可以翻面，令所有角色各回复2点体力。',
  },
}
