export const yxs_tangbohu: Character = {
  entry: ['male', 'qun', 3, ['luobi', 'fengliu']],
  intro:
    '名寅，号六如居士，苏州人，明代画家、诗人，“吴中四才子”之一。乡试高中解元，却因会试舞弊案受到牵连，从此绝意仕途，在桃花坞卖画为生。他的山水、仕女都称绝妙，民间还流传着他点秋香的风流故事。',
  skills: {
    luobi: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => player.isDamaged(),
      content: [
        ({ player, trigger: { player: hurt } }) => player.draw(hurt.maxHp - hurt.hp),
        ({ event, result }) => {
          event.cards = Array.isArray(result) ? result : []
        },
        ({ event, player, cards }) => {
          const left = player.getCards('h', (card) => cards.includes(card))
          if (left.length)
            lib.skill.luobi.$offerCards(player, left, {
              selectCard: [1, left.length],
              prompt2: `${get.translation(event.name)}：可以将摸到的牌交给其他角色，取消则留给自己`,
            })
          else event.finish()
        },
        ({
          event,
          player,
          result: {
            cards,
            targets: [target],
          },
        }) => {
          player.line(target, 'green')
          player.give(cards, target)
          event.goto(2)
        },
      ],
      /** Lets the player give one of these hand cards to another seat. Cancelling ends the skill. */
      $offerCards: (player: Player, cards: Card[], settings: ChoiceSettings) =>
        player
          .chooseCardTarget({
            prompt: '请选择要送人的卡牌',
            filterCard: (card) => _status.event.$drawn.includes(card),
            filterTarget: lib.filter.notMe,
            ai1: (card) => {
              const { player } = _status.event
              if (ui.selected.cards.length) return -1
              return card.name === 'du' ? 20 : player.countCards('h') - player.hp
            },
            ai2: (target) => {
              const attitude = get.attitude(_status.event.player, target)
              return ui.selected.cards[0]?.name === 'du' ? 1 - attitude : attitude - 4
            },
            ...settings,
          })
          .set('$drawn', cards)
          .orEnd(),
    },
    fengliu: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      filter: () => lib.skill.fengliu.$countWomen() > 0,
      content: [
        ({ trigger }) => {
          trigger.num += lib.skill.fengliu.$countWomen()
        },
      ],
      $countWomen: () =>
        Math.min(
          2,
          game.countPlayer((seat) => seat.sex === 'female'),
        ),
      ai: { threaten: () => [1, 1.3, 2][lib.skill.fengliu.$countWomen()] },
    },
  },
  texts: {
    yxs_tangbohu: '唐伯虎',
    luobi: '落笔',
    luobi_info: '结束阶段，你可以摸X张牌（X为你已损失的体力值），并可以将这些牌分给其他角色。',
    fengliu: '风流',
    fengliu_info: '锁定技，摸牌阶段，场上每有一名女性角色，你便多摸一张牌（至多两张）。',
  },
}
