export const ganfuren: Character = {
  entry: ['female', 'shu', 3, ['shushen', 'shenzhi']],
  intro: '沛国人，刘备在小沛时所纳，后主刘禅的生母。常主持内事，随刘备辗转流离，长坂之难赖赵云保护得免。死后追谥昭烈皇后，与刘备合葬。',
  skills: {
    shushen: {
      audio: 2,
      trigger: { player: 'recoverAfter' },
      direct: true,
      content: [({ player }) => player.askTarget({ filter: lib.filter.notMe }), ({ target }) => target.chooseDrawRecover(2, 1, true)],
      ai: { threaten: 0.8, expose: 0.1 },
    },
    // The version of 淑慎 for kingdom war.
    gzshushen: {
      audio: 'shushen',
      trigger: { player: 'recoverAfter' },
      direct: true,
      $findAllies: (player: Player): Player[] => game.filterPlayer((seat) => seat !== player && !!player.sameIdentityAs?.(seat)),
      filter: (_event, player) => lib.skill.gzshushen.$findAllies(player).length > 0,
      content: [
        ({ event, trigger }) => void (event.num = trigger.num || 1),
        ({ player }) => player.askTarget({ among: lib.skill.gzshushen.$findAllies(player) }),
        ({ event, target }) => {
          target.draw()
          if (--event.num > 0) event.goto(1)
        },
      ],
      ai: { threaten: 0.8, expose: 0.1 },
    },
    shenzhi: {
      audio: 2,
      trigger: { player: 'phaseBegin' },
      filter: (_event, player) => player.countCards('h') > 0,
      check: (_event, player) => {
        const hand = player.getCards('h')
        return (
          player.hp <= 2 &&
          hand.length >= player.hp &&
          hand.length <= 3 &&
          !hand.some((card) => get.value(card) > 7 || get.tag(card, 'recover') >= 1)
        )
      },
      content: [
        ({ player }) => {
          const hand = player.getCards('h')
          player.discard(hand)
          if (hand.length >= player.hp) player.recover()
        },
      ],
    },
  },
  texts: {
    ganfuren: '甘夫人',
    shushen: '淑慎',
    shushen_info: '当你回复体力后，你可以令一名其他角色选择摸两张牌或回复1点体力。',
    shenzhi: '神智',
    shenzhi_info: '准备阶段，你可以弃置所有手牌，若弃置的牌数不小于你的体力值，你回复1点体力。',
  },
}
