export const wangyi: Character = {
  entry: ['female', 'wei', 3, ['zhenlie', 'miji']],
  intro:
    '羌道令赵昂之妻，以贞烈多智著称。马超攻冀城时，她亲自披挂助守；城破后又与丈夫密谋驱逐马超，不以为质的儿子为念。赵昂前后九条奇计，她都参与谋划。',
  skills: {
    zhenlie: {
      audio: 2,
      trigger: { target: 'useCardToBefore' },
      priority: 10,
      logTarget: 'player',
      filter: ({ player: user, card, finished }, player) =>
        !finished && user !== player && (card.name === 'sha' || get.type(card) === 'trick'),
      check: ({ player: user, card }: GameEvent, player) => {
        if (player.hp <= 1 || get.attitude(player, user) > 0) return false
        if (get.tag(card, 'respondSha')) return !player.countCards('h', 'sha')
        if (get.tag(card, 'respondShan')) return !player.countCards('h', 'shan')
        return get.tag(card, 'damage') ? player.countCards('h') < 2 : card.name === 'shunshou' && player.hp > 2
      },
      content: [
        ({ player }) => player.loseHp(),
        ({ player, trigger }) => {
          trigger.cancel()
          player.discardPlayerCard(trigger.player, 'he', true)
        },
      ],
      ai: { expose: 0.3 },
    },
    miji: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => player.isDamaged(),
      content: [
        ({ event, player }) => player.draw((event.num = player.maxHp - player.hp)),
        ({ event, player, num }) => {
          // Another skill may already have given away the drawn cards.
          if (player.countCards('h') < num!) return event.finish()
          player
            .askCardTarget({
              prompt: `将${get.cnNumber(num)}张手牌交给一名其他角色`,
              selectCard: num,
              filter: lib.filter.notMe,
              discard: false,
              skill: false,
              check: (card) => {
                const { player, num } = _status.event
                if (num === 1 && card.name === 'du') return 30
                return player.countCards('h') - num < (player.hp > 1 ? 2 : 1) ? 0 : 9 + get.unuseful(card)
              },
              ai: (target, player) => {
                const { cards } = ui.selected
                const attitude = get.attitude(player, target)
                return cards.length === 1 && cards[0].name === 'du' ? 1 - attitude : attitude - 2
              },
            })
            .set('num', num)
        },
        ({ player, target, cards }) => {
          player.line(target, 'green')
          player.give(cards, target)
        },
      ],
      ai: {
        threaten: (_player, { hp }) => (hp === 1 ? 3 : hp === 2 ? 1.5 : 0.5),
        effect: { target: (card, player, target) => (get.healsInVain(card, player, target) ? [0, 0] : undefined) },
      },
    },
  },
  texts: {
    wangyi: '王异',
    zhenlie: '贞烈',
    zhenlie_info: '当你成为其他角色使用的【杀】或普通锦囊牌的目标后，你可以失去1点体力，令此牌对你无效，然后弃置其一张牌。',
    miji: '秘计',
    miji_info: '结束阶段，若你已受伤，你可以摸X张牌（X为你已损失的体力值），然后可以将等量的手牌交给一名其他角色。',
  },
}
