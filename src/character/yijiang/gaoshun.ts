const forbidWine = (card: CardLike): false | void => (card.name === 'jiu' && _status.event.skill !== 'jinjiu' ? false : undefined)

export const gaoshun: Character = {
  entry: ['male', 'qun', 4, ['xianzhen', 'jinjiu']],
  intro:
    '吕布麾下的中郎将，为人清白威严，不饮酒，不受馈赠。所部七百余人铠甲精良，攻无不破，号称“陷阵营”。虽遭吕布疏远而毫无怨言，下邳城破后默然就死。',
  skills: {
    xianzhen: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) => player.chooseToCompare(target),
        ({ player, target, result }) => {
          if (result.bool) player.storage.xianzhen = target
          player.addTempSkill(result.bool ? 'xianzhen2' : 'xianzhen3')
        },
      ],
      ai: {
        threaten: 1.3,
        order: (_skill, player) => {
          if (!player.countCards('h', 'sha')) return 1
          return player.hasCard((card) => card.name !== 'sha' && get.number(card) > 11 && get.value(card) < 7)
            ? 9
            : get.order({ name: 'sha' }) - 1
        },
        result: {
          player: (player) => {
            const hand = player.countCards('h')
            return player.countCards('h', 'sha') || hand > player.hp ? 0 : ([0, -2, -1][hand] ?? -0.7)
          },
          target: (_player, target) => [0, -1, -0.7][target.countCards('h')] ?? -0.5,
        },
      },
    },
    xianzhen2: {
      mod: {
        targetInRange: (_card, player, target) => target === player.storage.xianzhen || undefined,
        cardUsable: (card) => (card.name === 'sha' ? Infinity : undefined),
      },
      ai: { unequip: true },
    },
    xianzhen3: { mod: { cardEnabled: (card) => (card.name === 'sha' ? false : undefined) } },
    jinjiu: {
      enable: ['chooseToUse', 'chooseToRespond'],
      filterCard: { name: 'jiu' },
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.countCards('h', 'jiu') > 0,
      prompt: '将一张酒当杀使用或打出',
      check: () => 1,
      mod: { cardEnabled: forbidWine, cardRespondable: forbidWine, cardSavable: forbidWine },
      ai: { respondSha: true, skillTagFilter: (player) => player.countCards('h', 'jiu') > 0, order: 4, useful: -1, value: -1 },
    },
  },
  texts: {
    gaoshun: '高顺',
    xianzhen: '陷阵',
    xianzhen_info:
      '出牌阶段限一次，你可以与一名其他角色拼点。若你赢，本回合你对其使用牌无距离限制，使用【杀】无次数限制，且无视防具；若你没赢，本回合你不能使用【杀】。',
    jinjiu: '禁酒',
    jinjiu_info: '锁定技，你的【酒】只能当【杀】使用或打出。',
  },
}
