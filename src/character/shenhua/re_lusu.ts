export const re_lusu: Character = {
  entry: ['male', 'wu', 3, ['haoshi', 'redimeng']],
  skills: {
    haoshi: {
      audio: 2,
      trigger: { player: 'phaseDrawBegin' },
      check: (_event, player) =>
        player.countCards('h') <= 1 || game.hasPlayer((seat) => seat !== player && seat.isMinHandcard() && get.attitude(player, seat) > 0),
      content: [
        ({ player, trigger }) => {
          trigger.num += 2
          player.addTempSkill('haoshi2')
        },
      ],
      ai: { threaten: 2 },
    },
    haoshi2: {
      trigger: { player: 'phaseDrawEnd' },
      silent: true,
      content: [
        ({ event, player }) => {
          player.removeSkill('haoshi2')
          const hand = player.countCards('h')
          if (hand <= 5) return event.finish()
          player.chooseCardTarget({
            forced: true,
            prompt2: `将${get.cnNumber(Math.floor(hand / 2))}张手牌交给一名手牌最少的角色`,
            selectCard: Math.floor(hand / 2),
            filterTarget: (_card: unknown, _player: Player, target: Player) => target.isMinHandcard(),
          })
        },
        ({ player, result: { cards, targets } }) => {
          const [target] = targets
          player.$give(cards.length, target)
          target.gain(cards, player)
        },
      ],
    },
    dimeng: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: () => ui.selected.targets.length < 2,
      selectCard: [0, Infinity],
      filterTarget: (_card, player, target) => {
        const [first] = ui.selected.targets
        if (target === player) return false
        return !first || Math.abs(first.countCards('h') - target.countCards('h')) === ui.selected.cards.length
      },
      selectTarget: 2,
      complexCard: true,
      complexSelect: true,
      multitarget: true,
      multiline: true,
      /** Returns the friend that the AI wants to help, the seat to swap hands with, and the cost in cards. */
      $planSwap: (player: Player, cards: number): { seats: Player[]; cost: number } | undefined => {
        const countHand = (seat: Player): number => seat.countCards('h')
        const others = game.filterPlayer((seat) => seat !== player)
        const friend: Player | undefined = get.min(
          others.filter((seat) => get.attitude(player, seat) > 3),
          countHand,
          'item',
        )
        if (!friend) return undefined
        const partner = others
          .filter((seat) => get.attitude(player, seat) < 1)
          .sort((a, b) => countHand(b) - countHand(a))
          .find((seat) => countHand(seat) - countHand(friend) <= cards)
        const cost = partner ? countHand(partner) - countHand(friend) : -1
        return cost < 0 ? undefined : { seats: [friend, partner!], cost }
      },
      /** Returns the swap if it gives the friend a clearly better hand. */
      $planWorthwhileSwap: (player: Player): { seats: Player[]; cost: number } | undefined => {
        const pair = lib.skill.dimeng.$planSwap(player, player.countCards('he'))
        return pair?.cost > 1 || (pair?.cost === 1 && pair.seats[0].countCards('h') < 2) ? pair : undefined
      },
      check: (card) => {
        const pair = lib.skill.dimeng.$planWorthwhileSwap(_status.event.player)
        return pair && ui.selected.cards.length < pair.cost ? 11 - get.value(card) : -1
      },
      content: [({ targets: [first, second] }) => first.swapHandcards(second)],
      ai: {
        order: 6,
        threaten: 3,
        expose: 0.9,
        result: {
          target: (player, target) => {
            const wanted = lib.skill.dimeng.$planWorthwhileSwap(player)?.seats[ui.selected.targets.length]
            return get.attitude(player, target) * (target === wanted ? 1 : -1)
          },
        },
      },
    },
    redimeng: {
      inherit: 'dimeng',
      targetprompt: ['先拿牌', '后拿牌'],
      /** Returns a swap that the AI can pay for with cards of low value. */
      $planCheapSwap: (player: Player): { seats: Player[]; cost: number } | undefined =>
        lib.skill.dimeng.$planSwap(
          player,
          player.countCards('he', (card) => get.value(card) < 7),
        ),
      check: (card) => {
        const pair = lib.skill.redimeng.$planCheapSwap(_status.event.player)
        return pair && ui.selected.cards.length < pair.cost ? 7 - get.value(card) : -1
      },
      content: [
        ({ event, player, targets }) => {
          event.cards = targets.flatMap((seat) => seat.getCards('h'))
          if (!event.cards.length) return event.finish()
          event.$taken = [0, 0]
          event.num = 0
          event.videoId = game.openCardDialog('缔盟', event.cards, [player, ...targets])
          game.delay()
        },
        ({ event, targets, cards, num }) => {
          // The dialog closes if the choosing seat dies.
          if (!get.idDialog(event.videoId!)) event.finish()
          else if (cards.length === 1) event._result = { links: cards.slice() } as Result
          else
            targets[num]
              .chooseButton(true, (button: Button) => get.value(button.link, _status.event.player))
              .set('prompt', '缔盟：选择一张牌获得')
              .set('dialog', event.videoId)
              .set('dialogdisplay', true)
        },
        ({ event, targets, cards, num, result }) => {
          const [card] = result.links as Card[]
          if (!cards.remove(card)) return event.finish()
          event.$taken[num]++
          event.num = 1 - num
          game.broadcastAll(
            (id, card, seat) => {
              const button = get.idDialog(id)?.buttons.find(({ link }) => link === card)
              button?.classList.add('unselectable')
              // The label is missing if the card is face down or already gone.
              const label = button?.node?.info
              if (label) label.textContent = get.translation(seat)
              if (label && !_status.connectMode) game.log(seat, '选择了', card)
              seat.$draw(label ? card : 1, 'nobroadcast')
            },
            event.videoId!,
            card,
            targets[num],
          )
          targets[num].gain(card)
          game.delay(2)
          if (cards.length) event.goto(1)
        },
        ({ event, targets }) => {
          if (!_status.connectMode) targets.forEach((seat, i) => game.log(seat, `获得了${get.cnNumber(event.$taken[i])}张牌`))
          game.closeCardDialog(event.videoId!)
        },
      ],
      ai: {
        order: 8,
        threaten: 1.6,
        expose: 0.5,
        result: {
          player: (player, target) => (lib.skill.redimeng.$planCheapSwap(player)?.seats[ui.selected.targets.length] === target ? 1 : 0),
        },
      },
    },
  },
  texts: {
    re_lusu: '鲁肃',
    haoshi: '好施',
    haoshi_info: '摸牌阶段，你可以多摸两张牌，然后若你的手牌数大于5，你将一半的手牌（向下取整）交给一名手牌最少的角色。',
    dimeng: '缔盟',
    dimeng_info: '出牌阶段限一次，你可以选择两名其他角色并弃置X张牌（X为这两名角色手牌数的差），然后令其交换手牌。',
    redimeng: '缔盟',
    redimeng_info:
      '出牌阶段限一次，你可以选择两名其他角色并弃置X张牌（X为这两名角色手牌数的差），将其手牌混合，然后从先选择的角色开始，这两名角色轮流从中选择并获得一张，直到拿完。',
  },
}
