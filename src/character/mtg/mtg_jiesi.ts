export const mtg_jiesi: Character = {
  entry: ['male', 'wei', 3, ['mtongnian', 'msuoling', 'mhuanyi']],
  intro: '披着蓝色斗篷的心灵法师，读人心思如同翻书，又惯以幻象惑敌。他解得开最繁复的谜题，却记不起自己的故乡与过去。',
  skills: {
    mtongnian: {
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      $listEnemyHands: (player: Player): Card[] => player.getEnemies().flatMap((enemy) => enemy.getCards('h')),
      $listSubstitutes: (player: Player): Card[] => player.getCards('h', (card) => card.mtongnian_link),
      filter: (_event, player) => lib.skill.mtongnian.$listEnemyHands(player).length > 0,
      content: [
        ({ event, player }) => {
          const link: Card | undefined = lib.skill.mtongnian.$listEnemyHands(player).randomGet()
          if (!link) return event.finish()
          event.cards = [Object.assign(game.createCard(link), { mtongnian_link: link, _destroy: 'mtongnian' })]
          player.gain(event.cards, 'draw').quiet()
        },
        ({ cards }) => cards[0].classList.add('glow'),
      ],
      group: ['mtongnian_change', 'mtongnian_use', 'mtongnian_lose'],
      subSkill: {
        change: {
          trigger: { player: 'useCard' },
          silent: true,
          filter: (_event, player) => lib.skill.mtongnian.$listSubstitutes(player).length > 0,
          content: [
            ({ player }) => {
              const { $listEnemyHands, $listSubstitutes } = lib.skill.mtongnian
              const held: Card[] = $listEnemyHands(player)
              for (const card of $listSubstitutes(player) as Card[]) {
                const link = (card.mtongnian_link =
                  held.filter((other) => other !== card.mtongnian_link).randomGet() ?? card.mtongnian_link)
                player.transformCard(card, get.cardInfo(link))
              }
            },
          ],
        },
        use: {
          trigger: { player: 'useCardBefore' },
          silent: true,
          filter: ({ card }) => (card as Card).mtongnian_link,
          content: [
            ({ player, trigger }) => {
              const substitute = trigger.card as Card
              const link = substitute.mtongnian_link!
              const holder = get.owner(link)
              player.lose([...new Set([...trigger.cards, substitute])])
              if (!holder || holder === player) return trigger.cancel()
              trigger.card = link
              trigger.cards = [link]
              holder.lose(link)
              player.logSkill('mtongnian', holder)
              game.log(holder, '失去了', link)
              game.delayx()
            },
          ],
        },
        lose: {
          trigger: { player: 'phaseUseEnd', global: 'loseEnd' },
          silent: true,
          filter: ({ name }, player) =>
            lib.skill.mtongnian.$listSubstitutes(player).length > 0 &&
            (name !== 'lose' || !lib.skill.mtongnian.$listEnemyHands(player).length),
          content: [({ player }) => player.lose(lib.skill.mtongnian.$listSubstitutes(player)).quiet()],
        },
      },
      ai: { threaten: 1.3 },
    },
    msuoling: {
      trigger: { global: 'useCard' },
      priority: 5.5,
      round: 1,
      direct: true,
      filter: ({ card, cards, player: user, finished }, player) =>
        user !== player &&
        !finished &&
        get.type(card) === 'trick' &&
        cards.length === 1 &&
        cards[0] === card &&
        player.countCards('he', { suit: get.suit(card) }) > 0,
      content: [
        ({ player, trigger }) =>
          player
            .askDiscard({
              target: trigger.player,
              filterCard: { suit: get.suit(trigger.card) },
              position: 'he',
              worth: get.attitude(player, trigger.player) < 0 && 8,
              prompt: get.prompt2('msuoling', trigger.player),
            })
            .set('autodelay', true),
        ({ player, trigger }) => {
          trigger.cancel()
          // Another skill may already have gained the card.
          if (!get.owner(trigger.cards[0])) player.chooseUseTarget(trigger.card)
        },
      ],
    },
    mhuanyi: {
      trigger: { player: 'phaseEnd' },
      round: 2,
      direct: true,
      addintro: (_storage, player) =>
        player.hasSkill('mhuanyi_target') ? '直到下一回合开始，当成为某类型的卡牌的惟一目标时，将目标转移给某名其他角色；' : '',
      content: [
        ({ player }) =>
          player.askTarget({
            skill: false,
            filter: lib.filter.notMe,
            ai: (target, player) => (get.attitude(player, target) < 0 ? _status.event.getRand() : 0),
          }),
        ({ player, target }) => {
          if (player.isUnderControl(true)) player.line(target, 'green')
          player.chooseControl('基本牌', '非基本牌', 'cancel2', get.rand(0, 1)).set('prompt', '选择一种卡牌类型').orEnd()
        },
        ({ player, target, result }) => {
          player.logSkill('mhuanyi')
          player.storage.mhuanyi_target = [target, result.index]
          player.addTempSkill('mhuanyi_target', { player: 'phaseBegin' })
        },
      ],
      subSkill: {
        target: {
          trigger: { target: 'useCardToBefore' },
          priority: 6,
          forced: true,
          onremove: true,
          group: 'mhuanyi_die',
          filter: ({ card, player: user, finished }, player) => {
            const [decoy, type] = player.storage.mhuanyi_target ?? []
            return (
              !finished &&
              decoy &&
              decoy !== user &&
              type === (get.type(card) === 'basic' ? 0 : 1) &&
              lib.filter.targetEnabled2(card, user, decoy)
            )
          },
          logTarget: (_event, player) => player.storage.mhuanyi_target[0],
          content: [
            ({ player, trigger }) => {
              trigger.target = player.storage.mhuanyi_target[0]
              player.removeSkill('mhuanyi_target')
              // The card has a new target now. Skills that respond to being targeted can trigger again.
              trigger.untrigger()
              trigger.trigger('useCardToBefore')
              trigger.trigger(trigger.card.name + 'Before')
            },
          ],
        },
        die: {
          trigger: { global: 'dieAfter' },
          silent: true,
          filter: (event, player) => event.player === player.storage.mhuanyi_target?.[0],
          content: [({ player }) => player.removeSkill('mhuanyi_target')],
        },
      },
    },
  },
  texts: {
    mtg_jiesi: '杰斯',
    mtongnian: '通念',
    mtongnian_info:
      '锁定技，出牌阶段开始时，你获得一张替身牌，它随机对应敌方角色的一张手牌；你每使用一张牌，它便改为对应另一张。当你使用替身牌时，改为使用其对应的牌。出牌阶段结束时或离开你的手牌后，替身牌消失。',
    msuoling: '塑灵',
    msuoling_info: '每轮限一次，当其他角色使用非转化的普通锦囊牌时，你可以弃置一张与之花色相同的牌，取消之，改为由你使用此牌。',
    mhuanyi: '幻逸',
    mhuanyi_info:
      '每两轮限一次，结束阶段，你可以暗中选择一名其他角色和“基本牌”或“非基本牌”。直到你的下回合开始，当你首次成为此类牌的目标时（该角色使用的除外），将目标转移给该角色。',
  },
}

declare global {
  interface CardFields {
    /** On a substitute card (替身牌): the enemy's hand card that it copies. */
    mtongnian_link?: Card
  }
}
