export const simalang: Character = {
  entry: ['male', 'wei', 3, ['junbing', 'quji']],
  intro:
    '字伯达，河内温县人，司马懿之兄。历任县令、兖州刺史，为政宽惠，曾建议州郡领兵。公元217年随军征吴，军中大疫，他亲自巡视送药，染病去世。',
  skills: {
    junbing: {
      unique: true,
      forceunique: true,
      global: 'junbing2',
      $findOwner: (): Player | undefined => game.players.find((seat) => seat.hasSkill('junbing')),
    },
    junbing2: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => player.countCards('h') <= 1 && lib.skill.junbing.$findOwner(),
      prompt2: (_event, player) =>
        player.hasSkill('junbing')
          ? '摸一张牌'
          : `摸一张牌并将所有手牌交给${get.translation(lib.skill.junbing.$findOwner())}，然后其交给你等量的手牌`,
      check: (_event, player) => {
        const holder: Player = lib.skill.junbing.$findOwner()
        const hand = holder.countCards('h')
        return !hand || get.attitude(player, holder) > Math.min(1, hand - 2)
      },
      content: [
        ({ player }) => player.draw(),
        ({ event, player }) => {
          const hand = player.getCards('h')
          event.target = lib.skill.junbing.$findOwner()
          if (player.hasSkill('junbing') || !event.target || !hand.length) return event.finish()
          event.num = hand.length
          player.give(hand, event.target)
        },
        ({ player, target, num }) => target.chooseCard(num, true, `选择还给${get.translation(player)}的牌`).orEnd(),
        ({ player, target, result }) => target.give(result.cards, player),
      ],
    },
    quji: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.isDamaged(),
      filterCard: true,
      position: 'he',
      selectCard: () => {
        const { hp, maxHp } = _status.event.player
        return [
          1,
          Math.min(
            maxHp - hp,
            game.countPlayer((seat) => seat.isDamaged()),
          ),
        ]
      },
      filterTarget: (_card, _player, target) => target.isDamaged(),
      selectTarget: () => ui.selected.cards.length,
      complexSelect: true,
      check: (card) => {
        const hurtFriendCount = game.countPlayer((seat) => seat.isDamaged() && get.attitude(_status.event.player, seat) > 0)
        return ui.selected.cards.length >= hurtFriendCount || get.color(card) === 'black' ? -1 : 9 - get.value(card)
      },
      content: [
        ({ target }) => target.recover(),
        ({ player, target, cards }) => {
          if (target === player && cards.some((card) => get.color(card) === 'black')) player.loseHp()
        },
      ],
      ai: { order: 6, result: { target: 1 } },
    },
  },
  texts: {
    simalang: '司马朗',
    junbing: '郡兵',
    junbing_info: '一名角色的结束阶段，若其手牌数不大于1，其可以摸一张牌；若其不是你，其将所有手牌交给你，然后你交给其等量的手牌。',
    junbing2: '郡兵',
    quji: '去疾',
    quji_info:
      '出牌阶段限一次，你可以弃置至多X张牌（X为你已损失的体力值），令等量的已受伤角色各回复1点体力；若你是其中之一且弃置了黑色牌，你失去1点体力。',
  },
}
