export const ns_masu: Character = {
  entry: ['male', 'shu', 3, ['nstanbing', 'nsxinzhan']],
  title: '#g玩家设计·纸上谈兵',
  skills: {
    nstanbing: {
      trigger: { player: 'phaseDrawBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) =>
          player.askDiscard({ check: (card) => (_status.event.player.needsToDiscard(1) ? 0 : get.translation(card.name).length - 1) }),
        ({ player, result }) => {
          player.draw(get.translation(result.cards[0].name).length)
          player.addTempSkill('nstanbing_sha')
        },
      ],
      subSkill: {
        sha: {
          mod: {
            cardEnabled: ({ name }) => (name === 'sha' ? false : undefined),
            cardUsable: ({ name }) => (name === 'sha' ? false : undefined),
          },
        },
      },
    },
    nsxinzhan: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      selectCard: [1, Infinity],
      filterTarget: (_card, player, target) => target !== player,
      discard: false,
      prepare: 'give2',
      check: (card) => {
        const { player } = _status.event
        const chosen = ui.selected.cards.length
        if (player.countCards('h') >= 8 && game.hasPlayer((seat) => seat.isDamaged() && get.attitude(player, seat) > 3))
          return chosen < 6 ? 1 : 0
        if (chosen >= 2) return 0
        return (player.countCards('h', (held) => get.value(held) < 0) ? 8 : 4) - get.value(card, player, 'raw')
      },
      content: [
        ({ player, target, cards }) => target.gain(cards, player),
        ({ target, cards }) => {
          const half = Math.floor(cards.length / 2)
          if (half >= 3) target.loseMaxHp(true)
          else if (half) target.loseHp(half)
        },
      ],
      ai: {
        order: 10,
        result: {
          target: (_player, target) => {
            const given = ui.selected.cards.length
            if (given >= 6) return target.isDamaged() ? 2 : 1
            return given === 1 ? 1 : -1
          },
        },
      },
    },
  },
  texts: {
    ns_masu: '马谡',
    nstanbing: '谈兵',
    nstanbing_info: '摸牌阶段开始时，你可以弃置一张手牌并摸X张牌（X为其牌名的字数），若如此做，本回合你不能使用【杀】。',
    nsxinzhan: '心战',
    nsxinzhan_info: '出牌阶段限一次，你可以将任意张手牌交给一名其他角色：每有两张，其失去1点体力；若不少于六张，改为其减1点体力上限。',
  },
}
