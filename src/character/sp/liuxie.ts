export const liuxie: Character = {
  entry: ['male', 'qun', 3, ['tianming', 'mizhao']],
  intro: '字伯和，即汉献帝。九岁被董卓立为天子，先后受制于董卓、李傕与曹操，曾以衣带诏密谋除曹而不成。公元220年禅位于曹丕，受封山阳公。',
  skills: {
    tianming: {
      audio: 2,
      trigger: { target: 'shaBegin' },
      check: (_event, player) => player.countCards('h') > 2 || !player.countCards('h', { name: ['shan', 'tao'] }),
      content: [
        ({ event, player }) => {
          player.chooseToDiscard(2, 'he', true)
          player.draw(2)
          const strongest = game.players.find((seat) => seat !== player && seat.isMaxHp(true))
          if (!strongest) return event.finish()
          event.target = strongest
          strongest.chooseBool(get.prompt('tianming')).set('prompt2', '弃置两张牌，然后摸两张牌').orEnd()
        },
        ({ target }) => {
          target.chooseToDiscard(2, 'he', true)
          target.draw(2)
        },
      ],
      ai: { effect: { target: (card) => (card.name === 'sha' ? [1, 0.5] : undefined) } },
    },
    mizhao: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      selectCard: -1,
      filterTarget: (_card, player, target) => target !== player,
      discard: false,
      prepare: 'give2',
      content: [
        ({ player, target, cards }) => target.gain(cards, player),
        ({ event, player, target }) => {
          if (!target.countCards('h')) return event.finish()
          event.$envoy = target
          player
            .askTarget({
              forced: true,
              skill: false,
              prompt: '选择拼点目标',
              among: game.filterPlayer((seat) => seat !== player && seat !== target && seat.countCards('h') > 0),
              ai: (seat, player) =>
                get.effect(seat, { name: 'sha' }, _status.event.$envoy, player) - (get.attitude(player, seat) > 0 ? 10 : 0),
            })
            .set('$envoy', target)
        },
        ({ event, target }) => {
          event.$envoy.line(target)
          event.$envoy.chooseToCompare(target)
        },
        ({ event, target, result: { winner } }) => winner?.useCard({ name: 'sha' }, winner === target ? event.$envoy : target),
      ],
      ai: {
        order: 1,
        result: {
          player: 0,
          target: (player, target) => {
            if (target.hasSkillTag('nogain')) return 0
            const others = game.filterPlayer((seat) => seat !== player && seat !== target && seat.countCards('h') > 0)
            const hasRival = others.some((seat) => get.attitude(player, seat) < 0)
            // Two friends would have to fight each other.
            if (others.length && !hasRival && get.attitude(player, target) > 0) return 0
            return player.countCards('h') > 1 || !hasRival ? 1 : -2 / (target.countCards('h') + 1)
          },
        },
      },
    },
  },
  texts: {
    liuxie: '刘协',
    tianming: '天命',
    tianming_info: '当你成为【杀】的目标后，你可以弃置两张牌（不足则全弃），然后摸两张牌；若体力值唯一最大的角色不是你，其也可以如此做。',
    mizhao: '密诏',
    mizhao_info:
      '出牌阶段限一次，你可以将所有手牌交给一名其他角色，令其与你选择的另一名其他角色拼点，赢的角色视为对没赢的角色使用一张【杀】。',
  },
}
