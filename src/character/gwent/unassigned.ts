import { useCardsOnEachOther } from './exchange.ts'

/** Skills and names that no character of this pack uses. */
export default {
  skill: {
    gwmaoxian_old: {
      trigger: { global: 'gameStart', player: ['enterGame', 'phaseBefore'] },
      forced: true,
      filter: (_event, player) => !player.storage.gwmaoxian,
      content: [({ player }) => Object.assign(player.storage, { gwmaoxian: 10, gwmaoxian_skill: [] })],
    },
    gwminxiang_old: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      group: ['gwminxiang_old_count', 'gwminxiang_old_clear', 'gwminxiang_old_use'],
      content: [
        ({ event, player }) => {
          const used: CardLike[] = player.storage.gwminxiang ?? []
          const names = new Set(used.filter((card) => lib.skill.gwminxiang.$findTargets(card, player).length > 1).map((card) => card.name))
          if (!names.size) return event.finish()
          player
            .chooseVCardButton([...names], get.prompt('gwminxiang'))
            .set('ai', ({ link: [, , name] }) =>
              ['shunshou', 'huogong', 'shandianjian', 'jiu'].includes(name)
                ? 0
                : get.value({ name }) + (get.tag({ name }, 'damage') ? 3 : 0),
            )
            .orEnd()
        },
        ({ event, player, result }) => {
          const name: string = (event.$name = result.links[0][2])
          player
            .askTarget({
              among: lib.skill.gwminxiang.$findTargets({ name }, player),
              count: 2,
              skill: 'gwminxiang',
              prompt: '选择两个目标互相使用' + get.translation(name),
              ai: (target, player) =>
                get.effect(target, { name: _status.event.getParent().$name }, ui.selected.targets[0] ?? target, player),
            })
            .set('targetprompt', ['先出牌', '后出牌'])
        },
        () => game.delay(),
        ...useCardsOnEachOther,
      ],
      subSkill: {
        count: { trigger: { player: 'phaseBegin' }, silent: true, content: [({ player }) => void (player.storage.gwminxiang = [])] },
        clear: { trigger: { player: 'phaseAfter' }, silent: true, content: [({ player }) => void delete player.storage.gwminxiang] },
        use: {
          trigger: { player: 'useCardAfter' },
          silent: true,
          content: [({ player, trigger }) => player.storage.gwminxiang?.push(trigger.card)],
        },
      },
      ai: { expose: 0.4, threaten: 1.6 },
    },
    jielue_old: {
      trigger: { player: 'useCard' },
      frequent: true,
      usable: 1,
      filter: ({ card, cards }, player) =>
        get.type(card) === 'basic' && cards.length === 1 && cards[0] === card && !cards[0].storage.jielue && !player.hasSkill('jielue2'),
      check: ({ card }) => get.value(card) > 3,
      oncancel: (_event, player) => player.addTempSkill('jielue2'),
      content: [
        ({ player, trigger: { card } }) => {
          for (const copy of player.gainNew([card, card])) copy.storage.jielue = true
        },
      ],
      ai: { pretao: true },
    },
    jielue2: {},
    junchi_old: {
      trigger: { global: 'shaAfter' },
      forced: true,
      popup: false,
      filter: ({ player: user, target }, player) => user !== player && target !== player && user.isIn() && user.countCards('he') > 0,
      content: [
        ({ player, trigger: { player: user, target } }) =>
          user
            .chooseCard('he', `是否交给${get.translation(player)}一张牌？`)
            .set('$price', get.attitude(user, player) > 1 && (target.isIn() ? 9 : 4))
            .set('ai', (card) => (_status.event.$price ? _status.event.$price - get.value(card) : 0))
            .orEnd(),
        ({ player, trigger: { player: user }, result }) => {
          player.logSkill('junchi')
          user.give(result.cards, player)
          user.addExpose(0.2)
          user.line(player, 'green')
        },
        ({ player, trigger: { target } }) => {
          if (target.isIn())
            lib.skill.junchi
              .$askForCard(player, target, `是否对${get.translation(target)}使用一张牌？`)
              .set('oncard', (_card: CardLike, user: Player) => {
                user.recover()
                _status.event.getParent('junchi_old').getTrigger().player.draw()
              })
        },
      ],
    },
    nuhou_old: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      position: 'he',
      check: (card) => 7 - get.value(card),
      content: [
        ({ player }) => {
          for (const enemy of player.pickEnemies(game.players.length)) if (enemy.randomDiscard().length) enemy.addExpose(0.2)
        },
      ],
      ai: { order: 8.5, result: { player: 1 } },
    },
    hunmo_old: {
      enable: 'phaseUse',
      usable: 1,
      selectTarget: [1, 3],
      $countMissingCards: (seat: Player, measure: Player): number => Math.min(3, measure.hp) - seat.countCards('h'),
      filterTarget: (_card, player, target) => lib.skill.hunmo_old.$countMissingCards(target, player) !== 0,
      content: [
        ({ player, target }) => {
          const lack = lib.skill.hunmo_old.$countMissingCards(target, player)
          if (lack > 0) {
            target.draw(lack)
            game.delay(0.5)
          } else if (lack < 0) {
            target.chooseToDiscard(-lack, true)
            if (target !== player) player.useCard({ name: 'sha' }, target, false)
          }
        },
      ],
      ai: {
        order: 11,
        result: {
          target: (player, target) => {
            const lack = lib.skill.hunmo_old.$countMissingCards(target, player)
            return lack < 0 ? lack + Math.sign(get.effect(target, { name: 'sha' }, player, target)) : lack
          },
        },
      },
    },
    hunmo_old2: {
      trigger: { player: ['phaseBegin', 'phaseEnd'] },
      direct: true,
      among: () => game.filterPlayer((seat) => lib.skill.hunmo_old.$countMissingCards(seat, seat) !== 0),
      content: [
        ({ player }) =>
          player.askTarget({
            skill: 'hunmo',
            count: [1, Infinity],
            ai: (target, player) => get.attitude(player, target) * lib.skill.hunmo_old.$countMissingCards(target, target),
          }),
        ({ player, targets }) => {
          for (const seat of targets.sortBySeat(player)) {
            const lack = lib.skill.hunmo_old.$countMissingCards(seat, seat)
            if (lack > 0) seat.draw(lack)
            else seat.chooseToDiscard(-lack, true).delay = false
          }
          game.delay(0.5)
        },
      ],
    },
    hunmo3: {},
    kuanglie2: {},
    gwzhanjiang3: {
      trigger: { player: 'useCard' },
      forced: true,
      popup: false,
      filter: (event) => event.card.name === 'sha' && event.getParent(2).name === 'gwzhanjiang',
      content: [({ player }) => player.draw()],
    },
    gwchuanxin_old: {
      trigger: { player: 'shaAfter' },
      group: ['gwchuanxin_count1', 'gwchuanxin_count2'],
      filter: ({ target }, player) => target.isAlive() && (player.storage.gwchuanxin?.length ?? 0) < 4,
      check: (event, player) => lib.skill.gwchuanxin.check!(event, player),
      content: [
        ({ event, player, trigger }) => {
          event.cards = get.cards()
          for (const card of event.cards) card.discard()
          player.showCards(event.cards, `${get.translation(player)}对${get.translation(trigger.target)}发动了【穿心】`)
        },
        ({ player, trigger, cards }) => {
          if (player.storage.gwchuanxin?.includes(get.suit(cards[0])) === false)
            player.useCard({ name: 'sha' }, cards, trigger.target, false)
        },
      ],
      ai: { presha: true },
    },
    gwchuanxin_count1: {
      trigger: { global: 'phaseBegin' },
      silent: true,
      content: [({ player }) => void (player.storage.gwchuanxin = [])],
    },
    gwchuanxin_count2: {
      trigger: { player: 'useCard' },
      silent: true,
      content: [({ player, trigger }) => player.storage.gwchuanxin?.addArray(trigger.cards.map((card) => get.suit(card)))],
    },
  },
  translate: {
    gwminxiang_old_info: '结束阶段，你可以选择一张本回合使用过的基本牌或普通锦囊牌，令两名其他角色先后视为对对方使用之。',
    jielue_old_info: '每回合限一次，当你使用非转化的基本牌时，你可以获得两张此牌的复制（复制不触发此技能）。',
    junchi_old_info:
      '当其他角色的【杀】对除你以外的目标结算后，其可以交给你一张牌；然后你可以对该目标使用一张牌，若如此做，你回复1点体力，其摸一张牌。',
    lingshuang: '凛霜',
    gwshuangwu: '霜舞',
    chaoyong: '潮涌',
  },
} satisfies Partial<CharacterPack>
