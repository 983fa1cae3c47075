export const daqiao: Character = {
  entry: ['female', 'wu', 3, ['guose', 'liuli']],
  pairs: ['xiaoqiao'],
  intro:
    '庐江皖县人，乔公长女，与妹妹小乔并称“二乔”，皆有国色。公元199年孙策、周瑜攻克皖城，大乔归孙策，小乔归周瑜。次年孙策遇刺身亡，此后的事史书不载。',
  skills: {
    guose: {
      audio: 1,
      enable: 'chooseToUse',
      position: 'he',
      filterCard: { suit: 'diamond' },
      viewAs: { name: 'lebu' },
      viewAsFilter: (player) => player.countCards('he', { suit: 'diamond' }) > 0,
      prompt: '将一张方片牌当乐不思蜀使用',
      check: (card) => 6 - get.value(card),
      ai: { threaten: 1.5 },
    },
    liuli: {
      audio: 2,
      trigger: { target: 'shaBefore' },
      direct: true,
      priority: 5,
      filter: ({ player: attacker, card, finished }, player) => {
        if (finished || !player.countCards('he')) return false
        const isInReach = (seat: Player): boolean => seat !== player && seat !== attacker && get.distance(player, seat, 'attack') <= 1
        return game.hasPlayer((seat) => isInReach(seat) && lib.filter.targetEnabled(card, attacker, seat))
      },
      content: [
        ({ player, trigger: { player: attacker, card } }) =>
          player.askCardTarget({
            position: 'he',
            check: (payment) => get.unuseful(payment) + 9,
            among: game.filterPlayer(
              (seat) => seat !== player && seat !== attacker && get.distance(player, seat, 'attack') <= 1 && player.canUse(card, seat),
            ),
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              if (player.countCards('h', 'shan')) return -attitude
              if (attitude < 5) return 6 - attitude
              return player.hp === 1 ? 10 - attitude : player.hp === 2 ? 8 - attitude : -1
            },
          }),
        ({ player, trigger, target }) => {
          trigger.target = target
          // Inserts the new target at the same position, so that no target is skipped or hit twice.
          trigger.targets.splice(trigger.targets.indexOf(player), 1, target)
          trigger.refire()
          game.delay()
        },
      ],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (card.name !== 'sha' || !target.countCards('he')) return
            let factor = 1
            for (const seat of game.players) {
              if (seat === player || seat === target || get.attitude(target, seat) >= 0 || !target.canUse(card, seat)) continue
              if (get.attitude(player, target) <= 0) return 0
              if (get.effect(seat, { name: 'shacopy', nature: card.nature, suit: card.suit }, player, player) <= 0) continue
              if (!player.canUse(card, seat)) return [0, 0.1]
              factor = 0
            }
            return factor
          },
        },
      },
    },
  },
  texts: {
    daqiao: '大乔',
    guose: '国色',
    guose_info: '你可以将一张方片牌当【乐不思蜀】使用。',
    liuli: '流离',
    liuli_info: '当你成为【杀】的目标时，你可以弃置一张牌，将此【杀】转移给你攻击范围内的一名其他角色（不能是此【杀】的使用者）。',
  },
}
