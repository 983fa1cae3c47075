export const wuguotai: Character = {
  entry: ['female', 'wu', 3, ['ganlu', 'buyi']],
  pairs: ['sunjian', 'sunshangxiang'],
  intro:
    '孙坚的次妻，孙尚香之母，孙权奉之如生母。周瑜以招亲为名诱刘备过江，她在甘露寺亲自相看，十分中意，做主成全了婚事，使东吴“赔了夫人又折兵”。',
  skills: {
    ganlu: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      selectTarget: 2,
      multitarget: true,
      complexTarget: true,
      filterTarget: (_card, player, target) => {
        const [first] = ui.selected.targets
        if (target.isMin() || !first) return !target.isMin()
        const [one, other] = [first.countCards('e'), target.countCards('e')]
        return one + other > 0 && Math.abs(one - other) <= player.maxHp - player.hp
      },
      content: [
        // Exchanges everything in one step, so that the exchange completes even if a seat dies.
        ({ targets }) => {
          const moves = targets.map((from, i) => ({ from, to: targets[1 - i], cards: from.getCards('e') }))
          for (const { from, to, cards } of moves) {
            from.lose(cards, ui.special)
            if (cards.length) from.$give(cards, to)
          }
          game.delay()
          for (const { to, cards } of moves.reverse()) for (const card of cards) to.equip(card)
        },
      ],
      ai: {
        order: 10,
        threaten: (_player, target) => 0.8 * (1 + target.maxHp - target.hp),
        effect: { target: (card, _player, target) => (target.isHealthy() && get.tag(card, 'damage') ? 0.2 : undefined) },
        result: {
          target: (player, target) => {
            const countEquipment = (seat: Player): number => seat.countCards('e')
            const friends = game
              .filterPlayer((seat) => get.attitude(player, seat) > 0)
              .sort((a, b) => countEquipment(a) - countEquipment(b))
            const enemies = game
              .filterPlayer((seat) => get.attitude(player, seat) < 0)
              .sort((a, b) => countEquipment(b) - countEquipment(a))
            for (const friend of friends) {
              const enemy = enemies.find(
                (seat) =>
                  countEquipment(seat) > countEquipment(friend) &&
                  countEquipment(seat) - countEquipment(friend) <= player.maxHp - player.hp,
              )
              if (enemy) return target === friend || target === enemy ? get.attitude(player, target) : 0
            }
            return 0
          },
        },
      },
    },
    buyi: {
      audio: 2,
      trigger: { global: 'dying' },
      priority: 6,
      direct: true,
      filter: ({ player: dying }) => dying.hp <= 0 && dying.countCards('h') > 0,
      content: [
        ({ player, trigger: { player: dying } }) =>
          player
            .choosePlayerCard(dying, 'h', get.prompt('buyi', dying))
            .set('filterButton', ({ link }, player) => _status.event.target !== player || lib.filter.cardDiscardable(link, player))
            .set('ai', ({ link }) => {
              const { player, target } = _status.event
              if (target !== player && !target.isUnderControl(true, player)) return get.attitude(player, target) > 0 ? 1 : 0
              const hasNonBasic = player.hasCard((card) => get.type(card) !== 'basic')
              return hasNonBasic && get.type(link) !== 'basic' ? 10 - get.value(link) : 0
            })
            .orEnd(),
        ({ event, player, trigger, result }) => {
          event.cards = result.cards
          player.logSkill('buyi', trigger.player)
          player.showCards(result.cards, get.translation(player) + '展示的手牌')
        },
        ({ trigger: { player: dying }, cards }) => {
          if (get.type(cards[0]) === 'basic') return
          dying.recover()
          dying.discard(cards)
        },
      ],
      ai: { threaten: 1.4 },
    },
  },
  texts: {
    wuguotai: '吴国太',
    ganlu: '甘露',
    ganlu_info: '出牌阶段限一次，你可以令两名装备区里的牌数之差不大于你已损失体力值的角色交换装备区里的牌。',
    buyi: '补益',
    buyi_info: '当一名角色进入濒死状态时，你可以展示其一张手牌，若不为基本牌，其回复1点体力并弃置此牌。',
  },
}
