/** Sets three cards aside for 庞统 each turn, until two of the three have the same number. */
const setCardsAside: Steps = [
  ({ player }) => {
    const cards = get.topCards(3)
    player.discardStash('zuixiang')
    player.stash('zuixiang', cards)
    player.showCards(cards)
  },
  ({ player }) => {
    const cards = player.stashed('zuixiang')
    if (new Set(cards.map((card) => get.number(card))).size === cards.length) return
    player.gain(player.unstash('zuixiang'), 'draw2')
    player.awakenSkill('zuixiang')
  },
]

export const sp_pangtong: Character = {
  entry: ['male', 'qun', 3, ['manjuan', 'zuixiang']],
  skills: {
    manjuan: {
      audio: true,
      unique: true,
      gainable: true,
      trigger: { global: 'discardAfter' },
      direct: true,
      filter: (event, player) => event.player !== player && player.countCards('he') > 0 && get.spent(event.cards).length > 0,
      content: [
        ({ trigger }) => {
          if (trigger.delay === false) game.delay()
        },
        ({ event, player, trigger }) => {
          const cards = (event.$offered = get.spent(trigger.cards))
          player
            .askDiscard({
              filterCard: (card: Card) => !_status.event.$suits.includes(get.suit(card)),
              position: 'he',
              check: (card) => _status.event.$most - get.value(card),
            })
            .set('dialog', [get.prompt(event.name), '<div class="text center">弃置一张花色与这些牌均不同的牌，获得这些牌</div>', cards])
            .set('$most', Math.max(...cards.map((card) => get.value(card, player))) + cards.length - 1)
            .set(
              '$suits',
              cards.map((card) => get.suit(card)),
            )
        },
        ({ event, player }) => player.gain(get.spent(event.$offered), 'gain2'),
      ],
      ai: { threaten: 1.3 },
    },
    zuixiang: {
      audio: true,
      unique: true,
      skillAnimation: true,
      trigger: { player: 'phaseBegin' },
      priority: 10,
      filter: (_event, player) => !player.storage.zuixiang,
      check: (_event, player) => player.isHealthy() && player.countCards('h') < player.hp,
      content: [({ trigger }) => void (trigger.$dreamt = true), ...setCardsAside],
      $allows: (card: CardLike, player: Player): false | undefined =>
        player.stashed('zuixiang').some((shown) => get.type(shown, 'trick') === get.type(card, 'trick')) ? false : undefined,
      mod: {
        targetEnabled: (card, _player, target) => lib.skill.zuixiang.$allows(card, target),
        cardEnabled: (card, player) => lib.skill.zuixiang.$allows(card, player),
        cardUsable: (card, player) => lib.skill.zuixiang.$allows(card, player),
        cardRespondable: (card, player) => lib.skill.zuixiang.$allows(card, player),
        cardSavable: (card, player) => lib.skill.zuixiang.$allows(card, player),
      },
      mark: true,
      intro: { content: 'cards' },
      group: 'zuixiang2',
    },
    zuixiang2: {
      unique: true,
      trigger: { player: 'phaseBegin' },
      forced: true,
      popup: false,
      priority: 9.5,
      filter: (event, player) => !event.$dreamt && player.stashed('zuixiang').length > 0,
      content: setCardsAside,
    },
  },
  texts: {
    sp_pangtong: 'sp庞统',
    manjuan: '漫卷',
    manjuan_info: '当其他角色的牌因弃置而置入弃牌堆后，你可以弃置一张花色与这些牌均不同的牌，然后获得这些牌。',
    zuixiang: '醉乡',
    zuixiang_info:
      '限定技，准备阶段，你可以亮出牌堆顶的三张牌置于武将牌上：你不能使用或打出与之类别相同的牌，也不能成为这些类别的牌的目标。此后你的每个准备阶段，改为亮出新的三张，直到其中有两张点数相同，你获得这三张牌。',
  },
}
