export const zhangzhang: Character = {
  entry: ['male', 'wu', 3, ['zhijian', 'guzheng']],
  intro:
    '张昭字子布，张紘字子纲，江东“二张”，孙策以师友之礼相待。孙策临终以弟孙权托付张昭，张昭辅政刚直，屡屡犯颜直谏；张紘长于文章谋略，劝孙权定都秣陵，临终留书，孙权读之流涕。',
  skills: {
    zhijian: {
      audio: 2,
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h', { type: 'equip' }) > 0,
      filterCard: { type: 'equip' },
      filterTarget: (card, player, target) => target !== player && !target.isMin() && !target.getEquip(card),
      check: (card) => {
        const { currentPhase } = _status
        const copies = currentPhase?.countCards('he', { subtype: get.subtype(card)! }) ?? 0
        return copies > 1 ? 11 - get.equipValue(card) : 6 - get.value(card)
      },
      discard: false,
      prepare: (cards, player, targets) => player.$give(cards, targets[0], false),
      content: [
        ({ player, target, cards }) => {
          target.equip(cards[0])
          player.draw()
        },
      ],
      ai: { order: 10, threaten: 1.3, result: { target: 3 } },
    },
    guzheng: {
      audio: 2,
      trigger: { global: 'discardAfter' },
      direct: true,
      filter: (event, player) =>
        event.player !== player && event.player.isIn() && event.getParent(2).name === 'phaseDiscard' && get.spent(event.cards).length > 0,
      /** Returns whether the AI gives one card back to gain the others. */
      $isWorthReturningCard: (player: Player, owner: Player, cards: Card[]): boolean => {
        const hasPoison = cards.some((card) => card.name === 'du')
        return get.attitude(player, owner) > 0 ? !hasPoison || cards.length > 3 : hasPoison || cards.length > 2
      },
      content: [
        ({ event, player, trigger }) => {
          const { player: owner } = trigger
          event.cards = get.spent(trigger.cards)
          if (!event.cards.length) return event.finish()
          player
            .chooseCardButton(`固政：选择令${get.translation(owner)}收回的牌`, event.cards)
            .set('worthwhile', lib.skill.guzheng.$isWorthReturningCard(player, owner, event.cards))
            .set('ai', ({ link }: Button) => (_status.event.worthwhile ? 20 - get.value(link) : 0))
            .orEnd()
        },
        ({ event, player, trigger: { player: owner }, cards, result }) => {
          const [card] = result.links as Card[]
          event.cards = cards.filter((other) => other !== card)
          player.logSkill('guzheng', owner)
          owner.gain(card, 'gain2').log = false
          game.log(owner, '收回了', card)
          game.delay(0.5)
        },
        ({ player, cards }) => {
          if (cards.length) {
            player.gain(cards, 'gain2').log = false
            game.log(player, '收回了', cards)
          }
          game.delay()
        },
      ],
      ai: { threaten: 1.3, expose: 0.2 },
    },
  },
  texts: {
    zhangzhang: '张昭张紘',
    zhijian: '直谏',
    zhijian_info: '出牌阶段，你可以将手牌中的一张装备牌置于一名其他角色的装备区里（不能替换原装备），然后摸一张牌。',
    guzheng: '固政',
    guzheng_info: '其他角色的弃牌阶段内，当其弃置手牌后，你可以将其中的一张牌交还该角色，然后你获得其余的牌。',
  },
}
