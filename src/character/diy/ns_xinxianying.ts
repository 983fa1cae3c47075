export const ns_xinxianying: Character = {
  entry: ['female', 'wei', 3, ['nsdongcha', 'nscaijian', 'nsgongjian']],
  title: '#b玩家设计·明鉴致节',
  skills: {
    nsdongcha: {
      trigger: { player: 'damageBefore' },
      forced: true,
      priority: 15,
      filter: (event) => {
        const { name, targets } = event.getParent(2)
        return event.card && get.type(event.card, 'trick') === 'trick' && (name !== 'useCard' || targets.length === 1)
      },
      content: [({ trigger }) => trigger.cancel()],
      group: 'nsdongcha_cancel',
      $isTurnsTrick: (card: CardLike, user: Player): boolean => user === _status.currentPhase && get.type(card, 'trick') === 'trick',
      subSkill: {
        cancel: {
          trigger: { target: 'useCardToAfter' },
          silent: true,
          filter: ({ card, player: user }, player) => user !== player && lib.skill.nsdongcha.$isTurnsTrick(card, user),
          content: [({ player }) => player.addTempSkill('nsdongcha_disable')],
        },
        disable: {
          trigger: { target: 'useCardToBefore' },
          forced: true,
          priority: 15,
          filter: ({ card, player: user }) => lib.skill.nsdongcha.$isTurnsTrick(card, user),
          content: [({ trigger }) => trigger.cancel()],
          ai: { effect: { target: (card, player) => (lib.skill.nsdongcha.$isTurnsTrick(card, player) ? 'zeroplayertarget' : undefined) } },
        },
      },
      ai: {
        notrick: true,
        effect: {
          target: (card) =>
            get.type(card, 'trick') === 'trick' && get.tag(card, 'damage') && !get.tag(card, 'multitarget')
              ? 'zeroplayertarget'
              : undefined,
        },
      },
    },
    nscaijian: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0 && player.countCards('h') <= player.maxHp,
      content: [
        ({ player }) => player.showHandcards(),
        ({ player }) => {
          const count = player.countCards('h')
          player.directgain(get.topCards(count))
          player
            .chooseCard(count, true, `将${get.cnNumber(count)}张手牌以按顺序置于牌堆顶（先选择的在上）`)
            .set('inOrder', true)
            .set('ai', (card) => -get.value(card))
            .orEnd()
        },
        ({ event, player, result }) => {
          event.cards = result.cards.slice()
          player.lose(result.cards, ui.special).quiet()
          if (player === game.me && _status.auto) game.delay()
        },
        ({ cards }) => game.putOnPile(cards),
      ],
      ai: { order: 10, result: { player: 1 } },
    },
    nsgongjian: {
      trigger: { player: 'phaseDiscardEnd' },
      forced: true,
      filter: ({ cards }, player) => get.spent(cards).length > 0 && game.hasPlayer(({ hp }) => hp > player.hp),
      content: [
        ({ player }) =>
          player.askTarget({
            prompt: '恭俭：将置的牌交给一名体力值大于你的角色',
            skill: false,
            filter: (_card, player, target) => target.hp > player.hp,
            ai: (target, player) => get.attitude(player, target) / Math.sqrt(1 + target.countCards('h')),
          }),
        ({ player, target, trigger }) => {
          const discarded = get.spent(trigger.cards)
          player.line(target, 'green')
          target.gain(discarded, 'gain2')
        },
      ],
    },
  },
  texts: {
    ns_xinxianying: '辛宪英',
    nsdongcha: '洞察',
    nsdongcha_info:
      '锁定技，防止单一目标的锦囊牌和延时锦囊牌对你造成的伤害；其他角色于其回合内对你使用过锦囊牌后，其本回合使用的锦囊牌对你无效。',
    nscaijian: '才鉴',
    nscaijian_info:
      '出牌阶段限一次，若你的手牌数不大于体力上限，你可以展示所有手牌，从牌堆顶获得等量的牌，然后将等量的手牌以任意顺序置于牌堆顶。',
    nsgongjian: '恭俭',
    nsgongjian_info: '弃牌阶段结束时，你可以将此阶段弃置的牌交给一名体力值大于你的角色。',
  },
}
