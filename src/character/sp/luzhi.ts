export const luzhi: Character = {
  entry: ['male', 'wei', 3, ['qingzhong', 'weijing']],
  skills: {
    qingzhong: {
      trigger: { player: 'phaseUseBegin' },
      check: (_event, player) =>
        game.hasPlayer((seat) => seat !== player && seat.isMinHandcard()) ||
        player.countCards('h') <= (player.countCards('h', 'shan') ? 2 : 3) ||
        player.countCards('h', { type: 'basic' }) <= 1,
      content: [
        ({ player }) => {
          player.draw(2)
          player.addTempSkill('qingzhong_give')
        },
      ],
      subSkill: {
        give: {
          trigger: { player: 'phaseUseEnd' },
          forced: true,
          filter: (_event, player) => !player.isMinHandcard(true),
          content: [
            ({ event, player }) => {
              const poorest = game.filterPlayer((seat) => seat.isMinHandcard())
              if (poorest.length === 1) event.target = poorest[0]
              else player.askTarget({ among: poorest, forced: true, skill: false, prompt: '清忠：选择一名手牌最少的角色与其交换手牌' })
            },
            ({ player, target }) => {
              if (target === player) return
              player.line(target, 'green')
              player.swapHandcards(target)
            },
          ],
        },
      },
    },
    weijing: {
      group: ['weijing_sha', 'weijing_shan'],
      subSkill: {
        sha: {
          enable: 'chooseToUse',
          viewAs: { name: 'sha' },
          filterCard: () => false,
          selectCard: -1,
          mark: false,
          prompt: '视为使用一张杀',
          viewAsFilter: (player) => !player.hasSkill('weijing_disable'),
          precontent: [({ player }) => player.addTempSkill('weijing_disable', 'roundStart')],
          ai: {
            respondSha: true,
            skillTagFilter: (player, _tag, purpose) => purpose === 'use' && !player.hasSkill('weijing_disable'),
            order: () => {
              const { player } = _status.event
              const isGoodVictim = (seat: Player): boolean =>
                seat.hp === 1 && player.canUse('sha', seat) && get.effect(seat, { name: 'sha' }, player, player) > 0
              return player.hasShan() || game.hasPlayer(isGoodVictim) ? 2.95 : 0
            },
          },
        },
        shan: {
          enable: 'chooseToRespond',
          viewAs: { name: 'shan' },
          filterCard: () => false,
          selectCard: -1,
          mark: false,
          prompt: '视为使用一张闪',
          viewAsFilter: (player) => !player.hasSkill('weijing_disable') && lib.filter.cardRespondable({ name: 'shan' }, player),
          onrespond: (_answer, player) => void player.addTempSkill('weijing_disable', 'roundStart'),
          ai: {
            respondShan: true,
            skillTagFilter: (player) => lib.skill.weijing_shan.viewAsFilter!(player),
            order: () => (_status.event.player.hasSkill('qingzhong_give') ? 2.95 : 3.15),
          },
        },
        disable: { mark: true, intro: { content: '本轮已发动' } },
      },
    },
  },
  texts: {
    luzhi: '鲁芝',
    qingzhong: '清忠',
    qingzhong_info: '出牌阶段开始时，你可以摸两张牌；若如此做，此阶段结束时，你与手牌最少的一名角色交换手牌。',
    weijing: '卫境',
    weijing_info: '每轮限一次，当你需要使用【杀】或打出【闪】时，你可以视为使用一张【杀】或打出一张【闪】。',
  },
}
