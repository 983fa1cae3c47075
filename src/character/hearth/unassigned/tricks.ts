/** Unused skills that find, create and use cards. */
export default {
  skill: {
    yanshu_old: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.hasCard((card) => get.type(card) !== 'basic'),
      filterCard: (card) => get.type(card) !== 'basic',
      check: (card) => 6 - get.value(card),
      content: [
        ({ player, cards: [{ suit, number }] }) => {
          const card = get.cardPile('liuxinghuoyu')
          if (card) player.gain(card, 'gain2')
          else player.gainNew({ name: 'liuxinghuoyu', suit, number })
        },
      ],
      ai: { order: 9, result: { player: 1 }, threaten: 2 },
    },
    fenliu: {
      enable: 'phaseUse',
      usable: 1,
      prompt: '流失1点体力并摸三张牌',
      content: [({ player }) => player.loseHp(), ({ player }) => player.draw(3)],
      ai: {
        order: 4,
        threaten: 1.2,
        result: {
          player: (player) => {
            const hand = player.countCards('h')
            return hand < player.hp && (player.hp > 2 || (player.hp === 2 && !hand)) ? 1 : -1
          },
        },
        effect: { target: (card) => (get.tag(card, 'damage') || get.tag(card, 'loseHp') ? 1.5 : undefined) },
      },
    },
    fenliu2: { mod: { maxHandcard: (_player, limit) => limit + 1 } },
    lianjin_old: {
      enable: 'phaseUse',
      usable: 2,
      filterCard: true,
      check: (card) => 7 - get.value(card),
      content: [
        ({ player }) => player.chooseNewCard(get.inpile('trick').randomGets(3), { forced: true, prompt: '选择一张锦囊牌加入你的手牌' }),
      ],
      ai: { order: 9, result: { player: 1 } },
    },
    tanbao_old: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => {
        const types = player.getCards('h').map((card) => get.type(card, 'trick'))
        return player.isDamaged() && types.length > 0 && new Set(types).size === types.length
      },
      content: [
        ({ player }) => {
          player.showHandcards()
          player.recover(player.countCards('h'))
        },
      ],
      ai: { order: 10, result: { player: 1 } },
    },
    tanbao_old2: {
      enable: 'phaseUse',
      usable: 10,
      filter: (_event, player) => player.countCards('he') >= 3,
      position: 'he',
      filterCard: true,
      selectCard: 3,
      check: (card) => (_status.event.player.hp === 1 ? 7 : 6) - get.value(card),
      content: [
        ({ event, player }) => {
          event.takeTop(3)
          if (!event.isMine()) player.showCards(event.cards)
        },
        ({ player, cards }) =>
          player
            .chooseCardButton(cards, true, [1, 3], '获得任意张类别不同的牌')
            .set('filterButton', ({ link }) =>
              ui.selected.buttons.every((other) => get.type(other.link, 'trick') !== get.type(link, 'trick')),
            )
            .orEnd(),
        ({ player, cards, result }) => {
          player.gain(result.links, 'gain2')
          for (const card of cards) if (!result.links.includes(card)) card.discard()
          if (new Set(cards.map((card) => get.type(card, 'trick'))).size === 3 && player.isDamaged())
            player.recover(player.maxHp - player.hp)
        },
      ],
      ai: { order: 5, result: { player: 1 } },
    },
    kuixin_old: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      among: (_event, player) =>
        game.filterPlayer((seat) => seat !== player && Math.abs(seat.countCards('h') - player.countCards('h')) <= 1),
      content: [
        ({ player }) =>
          player.askTarget({
            skill: 'kuixin',
            ai: (target, player) => {
              if (player.hasCard('tao') || (player.hasCard('shan') && player.hasCard('wuxie')) || get.attitude(player, target) >= 0)
                return 0
              return target.countCards('h') - player.countCards('h')
            },
          }),
        ({ player, target }) => player.swapHandcards(target),
      ],
      ai: { expose: 0.2, threaten: 1.5 },
    },
    hshuanling_old: {
      trigger: { player: 'useCardAfter' },
      forced: true,
      usable: 1,
      filter: ({ card, targets }, player) =>
        get.type(card, 'trick') === 'trick' && targets.length === 1 && targets[0] !== player && targets[0].isIn(),
      content: [
        ({ player, trigger }) => {
          const [target] = trigger.targets
          const tricks = get
            .inpile2('trick')
            .filter(
              (name) => !lib.card[name].multitarget && player.canUse(name, target) && get.effect(target, { name }, player, player) > 0,
            )
          if (tricks.length) player.useCard(game.createCard(tricks.randomGet()), target, false)
        },
      ],
    },
    hshuanling_old2: {
      trigger: { player: 'useCard' },
      direct: true,
      filter: (event, player) => {
        const { type, multitarget } = lib.card[event.card.name]
        return (
          (type === 'basic' || type === 'trick') &&
          !multitarget &&
          !event.finished &&
          player.countCards('he') > 0 &&
          (event.targets.length > 1 || event.otherTargets().length > 0)
        )
      },
      content: [
        ({ event, player, trigger }) => {
          event.$adds = trigger.otherTargets().length > 0
          event.$asks = event.$adds && trigger.targets.length > 1
          const options = ['增加', '减少'].map((way) => `弃置任意张牌 ，并为${get.translation(trigger.card)}${way}等量的目标`)
          if (event.$asks)
            player
              .chooseControlList(get.prompt('hshuanling'), options)
              .set('choice', get.effect(player, trigger.card, player, player) >= 0 ? 0 : 1)
              .orEnd()
        },
        ({ event, player, trigger, result }) => {
          const adds = event.$asks ? result.index === 0 : event.$adds
          const among = adds ? trigger.otherTargets() : trigger.targets.slice()
          const most = adds ? among.length : among.length - 1
          const sign = (event.$sign = adds ? 1 : -1)
          const wantedCount = Math.min(2, among.filter((seat) => sign * get.effect(seat, trigger.card, player, player) > 0).length)
          player
            .chooseCardTarget({
              prompt: `弃置任意张牌，并为${get.translation(trigger.card)}${adds ? '增加' : '减少'}等量的目标`,
              position: 'he',
              selectCard: [1, most],
              filterCard: (card, player) => lib.filter.cardDiscardable(card, player),
              selectTarget: () => Math.max(1, ui.selected.cards.length),
              filterTarget: (_card, _player, target) => _status.event.$among.includes(target),
              ai1: (card) => {
                const { player, $wantedCount, $sign } = _status.event
                const { length } = ui.selected.cards
                if (length >= $wantedCount || ($sign < 0 && !player.needsToDiscard(length))) return 0
                const worth = get.value(_status.event.getTrigger().card)
                return ($sign < 0 ? Math.max(5, worth) : worth) - get.value(card) - 1
              },
              ai2: (target) => {
                const { player, $sign } = _status.event
                return $sign * get.effect(target, _status.event.getTrigger().card, player, player)
              },
            })
            .set('$among', among)
            .set('$wantedCount', wantedCount)
            .set('$sign', sign)
            .orEnd()
        },
        ({ event, player, trigger, result }) => {
          player.logSkill('hshuanling', result.targets)
          player.discard(result.cards).delay = false
          if (event.$sign > 0) trigger.addTargets(result.targets)
          else trigger.targets.removeArray(result.targets)
        },
      ],
      ai: { expose: 0.2 },
    },
    hsxiujian: {
      trigger: { player: 'useCardToAfter' },
      forced: true,
      filter: ({ card, target }, player) => get.type(card, 'trick') === 'trick' && player.getEnemies().includes(target),
      content: [({ player, trigger }) => player.useCard({ name: 'sha' }, trigger.target, false)],
    },
    qiaodong: {
      enable: 'chooseToRespond',
      position: 'he',
      filterCard: { type: 'equip' },
      viewAs: { name: 'shan' },
      viewAsFilter: (player) => player.countCards('he', { type: 'equip' }) > 0,
      prompt: '将一张装备牌当闪使用或打出',
      check: () => 1,
      ai: { respondShan: true, skillTagFilter: (player) => player.countCards('he', { type: 'equip' }) > 0 },
    },
  },
  translate: {
    fenliu: '分流',
    fenliu_info: '出牌阶段限一次，你可以失去1点体力，摸三张牌。',
    tanbao_old: '探宝',
    tanbao_old_info: '出牌阶段限一次，若你已受伤且手牌的类别各不相同，你可以展示手牌，回复等同于手牌数的体力。',
    qiaodong: '巧动',
    qiaodong_info: '你可以将一张装备牌当【闪】打出。',
  },
} satisfies Partial<CharacterPack>
