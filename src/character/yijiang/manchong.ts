export const manchong: Character = {
  entry: ['male', 'wei', 3, ['junxing', 'yuce']],
  intro:
    '字伯宁，山阳昌邑人。任许令时执法严峻，不避权贵。关羽水淹樊城，他力劝曹仁坚守；后都督扬州，修筑合肥新城，多次击退孙权，官至太尉，家无余财。',
  skills: {
    junxing: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      selectCard: [1, Infinity],
      filterTarget: (_card, player, target) => target !== player,
      check: (card) => (ui.selected.cards.length ? -1 : (get.type(card) === 'basic' ? 8 : 5) - get.value(card)),
      content: [
        ({ player, target, cards }) =>
          target
            .chooseToDiscard((card) => !_status.event.$types.includes(get.type2(card)))
            .set(
              '$types',
              cards.map((card) => get.type2(card)),
            )
            .set('dialog', [`弃置一张与${get.translation(player)}弃置的牌类别均不同的牌，或将武将牌翻面`, cards])
            .set('ai', (card) => (_status.event.player.isTurnedOver() ? -1 : 8 - get.value(card))),
        ({ target, cards, result }) => {
          if (result.bool) return
          target.turnOver()
          target.draw(cards.length)
        },
      ],
      ai: {
        order: 2,
        expose: 0.3,
        threaten: 1.8,
        result: {
          target: (_player, target) => (target.hasSkillTag('noturn') ? 0 : target.isTurnedOver() ? 2 : -1 / (target.countCards('h') + 1)),
        },
      },
    },
    yuce: {
      audio: 2,
      trigger: { player: 'damageAfter' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0 && player.isDamaged(),
      content: [
        ({ player }) => player.askDiscard(),
        ({ event, player, trigger: { source }, result }) => {
          const type = get.type2(result.cards[0])
          event._result = { bool: false } as Result
          if (!source?.isIn()) return
          source
            .chooseToDiscard(
              (card) => get.type2(card) === _status.event.$type,
              `弃置一张${get.translation(type)}牌或令${get.translation(player)}回复一点体力`,
            )
            .set('$type', type)
            .set('$grudges', get.recoverEffect(player, source, source) < 0)
            .set('ai', (card) => (_status.event.$grudges ? 7 - get.value(card) : 0))
        },
        ({ player, result }) => (result.bool ? player.draw() : player.recover()),
      ],
      ai: { effect: { target: (card, _player, target) => (get.tag(card, 'damage') && target.countCards('h') ? 0.8 : undefined) } },
    },
  },
  texts: {
    manchong: '满宠',
    junxing: '峻刑',
    junxing_info:
      '出牌阶段限一次，你可以弃置任意张手牌，令一名其他角色选择一项：弃置一张与这些牌类别均不同的手牌；或翻面，然后摸等量的牌。',
    yuce: '御策',
    yuce_info: '当你受到伤害后，你可以弃置一张手牌。若伤害来源弃置一张类别相同的手牌，你摸一张牌；否则你回复1点体力。',
  },
}
