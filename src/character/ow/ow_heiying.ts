export const ow_heiying: Character = {
  entry: ['female', 'wei', 3, ['qinru', 'yinshen', 'maichong']],
  intro:
    '没有人知道她的真名，因为她亲手删去了自己的全部记录。这位黑客相信秘密才是世上最硬的货币，来去无踪，轻轻一点，就能让最精良的武器变成一堆废铁。',
  skills: {
    qinru: {
      trigger: { player: 'useCardToBegin' },
      logTarget: 'target',
      intro: { content: 'players' },
      filter: ({ target, targets }, player) => target && target !== player && targets.length === 1 && !target.hasSkill('fengyin'),
      check: ({ target }, player) => get.attitude(player, target) < 0,
      content: [
        ({ trigger }) => trigger.target.judge((card) => (get.suit(card) === 'heart' ? 0 : -1)),
        ({ player, result, trigger: { target } }) => {
          if (result.suit === 'heart') return
          const earlier: Player[] = player.storage.qinru ?? []
          player.storage.qinru = [...earlier.filter((seat) => seat.isAlive() && seat !== target), target].slice(-2)
          target.addTempSkill('fengyin', { player: 'phaseAfter' })
          player.markSkill('qinru')
        },
      ],
      ai: { expose: 0.2, threaten: 1.3 },
    },
    yinshen: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      content: [
        ({ player }) =>
          player.askDiscard({
            filterCard: { type: 'equip' },
            position: 'he',
            worth: player.hp === 1 ? 8 : player.isZhu ? 7 : player.hp === 2 ? 6 : 5,
          }),
        ({ player }) => player.addTempSkill('qianxing', { player: 'phaseBegin' }),
      ],
    },
    maichong: {
      alter: true,
      trigger: { player: 'phaseBegin' },
      $findHacked: (player: Player): Player[] =>
        (player.storage.qinru ?? []).filter((seat: Player) => seat.isIn() && seat.countCards('he') > 0),
      filter: (_event, player) => lib.skill.maichong.$findHacked(player).length > 0,
      logTarget: (_event, player) => lib.skill.maichong.$findHacked(player),
      content: [
        ({ event, player }) => {
          event.targets = lib.skill.maichong.$findHacked(player)
          event.cards = []
        },
        ({ event, player, targets, cards }) => {
          const seat = targets.shift()
          if (seat) {
            cards.push(...seat.randomDiscard())
            event.redo()
          } else if (!get.is.altered('maichong') && cards.some((card) => get.type(card) !== 'basic')) player.draw()
        },
      ],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    ow_heiying: '黑影',
    qinru: '侵入',
    qinru_info: '当你使用的牌对唯一的其他角色目标结算时，你可以令其判定。若结果不为红桃，其被侵入：非锁定技失效，直到其下回合结束。',
    yinshen: '隐身',
    yinshen_info: '结束阶段，你可以弃置一张装备牌，获得【潜行】直到你的下回合开始。',
    maichong: '脉冲',
    maichong_info: '准备阶段，你可以令最近被你侵入的两名角色各随机弃置一张牌；若其中有非基本牌，你摸一张牌。',
    maichong_info_alter: '准备阶段，你可以令最近被你侵入的两名角色各随机弃置一张牌。',
  },
}
