export const sp_liuqi: Character = {
  entry: ['male', 'qun', 3, ['spwenji', 'sptunjiang']],
  skills: {
    spwenji: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('he') > 0),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return attitude > 0 ? Math.sqrt(attitude) / 10 : 5 - attitude
            },
          }),
        ({ player, target }) => target.chooseCard('he', true, `问计：将一张牌交给${get.translation(player)}`).orEnd(),
        ({ player, target, result }) => {
          player.storage.spwenji_respond = result.cards[0].name
          player.addTempSkill('spwenji_respond')
          target.give(result.cards, player)
        },
      ],
      subSkill: {
        respond: {
          onremove: true,
          mod: {
            wuxieRespondable: (card, player, _target, asked) =>
              asked !== player && card.name === player.storage.spwenji_respond ? false : undefined,
          },
          ai: {
            norespond: true,
            skillTagFilter: (player, _tag, [, , choice]: [Card, Player, GameEvent]) => {
              const { type, card } = choice.getParent()
              return type === 'card' && card.name === player.storage.spwenji_respond
            },
          },
        },
      },
    },
    sptunjiang: {
      trigger: { player: 'phaseUseBegin' },
      silent: true,
      content: [
        ({ player }) => {
          player.addTempSkill('sptunjiang_count')
          player.addTempSkill('sptunjiang_end')
        },
      ],
      subSkill: {
        count: {
          trigger: { player: 'useCard' },
          silent: true,
          filter: ({ targets }, player) => targets.some((seat) => seat !== player),
          content: [({ player }) => player.addTempSkill('sptunjiang_used')],
        },
        used: {},
        end: {
          trigger: { player: 'phaseEnd' },
          frequent: true,
          filter: (_event, player) => !player.hasSkill('sptunjiang_used'),
          content: [({ player }) => player.draw(game.countGroup())],
        },
      },
    },
  },
  texts: {
    sp_liuqi: '刘琦',
    spwenji: '问计',
    spwenji_info: '出牌阶段开始时，你可以令一名其他角色交给你一张牌；本回合你使用与之同名的牌不能被其他角色响应。',
    sptunjiang: '屯江',
    sptunjiang_info: '结束阶段，若你本回合没有跳过出牌阶段，且此后没有对其他角色使用过牌，你可以摸X张牌（X为场上的势力数）。',
  },
}
