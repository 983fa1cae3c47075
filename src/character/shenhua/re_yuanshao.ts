export const re_yuanshao: Character = {
  entry: ['male', 'qun', 4, ['reluanji', 'xueyi'], ['zhu']],
  skills: {
    reluanji: {
      inherit: 'luanji',
      complexCard: false,
      filterCard: (card, player) => !player.storage.reluanji?.includes(get.suit(card)),
      viewAsFilter: (player) => player.countCards('h', (card) => !player.storage.reluanji?.includes(get.suit(card))) > 1,
      group: ['reluanji_count', 'reluanji_reset', 'reluanji_respond'],
      onremove: true,
      subSkill: {
        count: {
          trigger: { player: 'useCard' },
          silent: true,
          filter: ({ skill }) => skill === 'reluanji',
          content: [({ player, trigger }) => (player.storage.reluanji ??= []).addArray(trigger.cards.map((card) => get.suit(card)))],
        },
        reset: {
          trigger: { player: 'phaseAfter' },
          silent: true,
          filter: (_event, player) => player.storage.reluanji,
          content: [({ player }) => void delete player.storage.reluanji],
        },
        respond: {
          trigger: { global: 'respond' },
          silent: true,
          filter: (event) => event.getParent(2).skill === 'reluanji' && event.player.isDamaged(),
          content: [({ trigger }) => trigger.player.draw()],
        },
      },
    },
    luanji: {
      audio: 2,
      enable: 'phaseUse',
      selectCard: 2,
      complexCard: true,
      filterCard: (card, player) => {
        const [first] = ui.selected.cards
        if (first) return get.suit(card) === get.suit(first)
        return player.countCards('h', (other) => other !== card && get.suit(other) === get.suit(card)) > 0
      },
      viewAs: { name: 'wanjian' },
      check: (card) => {
        const { player } = _status.event
        const targets = game.filterPlayer((seat) => player.canUse('wanjian', seat))
        const gain = targets.reduce((sum, seat) => {
          const effect = get.effect(seat, { name: 'wanjian' }, player, player)
          return sum + get.sgn(effect) * (seat.hp === 1 ? 1.5 : 1)
        }, 0)
        const isPoor = (targets.length >= 7 && gain < 2) || (targets.length >= 5 && gain < 1.5)
        return isPoor && !player.needsToDiscard(-1) ? 0 : 6 - get.value(card)
      },
      ai: { order: 10 },
    },
    xueyi: {
      zhuSkill: true,
      mod: {
        maxHandcard: (player, limit) => {
          if (player.hasZhuSkill('xueyi')) return limit + 2 * game.countPlayer((seat) => seat !== player && seat.group === 'qun')
        },
      },
    },
  },
  texts: {
    re_yuanshao: '袁绍',
    reluanji: '乱击',
    reluanji_info:
      '出牌阶段，你可以将两张本回合未以此法使用过的花色的手牌当【万箭齐发】使用；已受伤的角色打出【闪】响应此牌时，其摸一张牌。',
    luanji: '乱击',
    luanji_info: '出牌阶段，你可以将两张花色相同的手牌当【万箭齐发】使用。',
    xueyi: '血裔',
    xueyi_info: '主公技，锁定技，每有一名其他群势力角色，你的手牌上限便+2。',
  },
}
