export const gw_falanxisika: Character = {
  entry: ['female', 'wu', 3, ['shewu']],
  skills: {
    shewu: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he') > 0,
      filterCard: true,
      selectCard: [1, 3],
      position: 'he',
      check: (card) => {
        const { player } = _status.event
        if (!ui.selected.cards.length) return 8 - get.value(card)
        return player.isDamaged() && player.countCards('h', (held) => get.value(held) < 6) >= 3 ? 6 - get.value(card) : 0
      },
      content: [
        ({ player, cards }) => {
          player.draw(3)
          if (cards.length >= 2) player.addTempSkill('shewu_dist')
          if (cards.length === 3) player.recover()
        },
      ],
      subSkill: { dist: { mod: { targetInRange: () => true } } },
      ai: { order: 4, threaten: 1.6, result: { player: 1 } },
    },
  },
  texts: {
    gw_falanxisika: '法兰茜斯卡',
    shewu: '蛇舞',
    shewu_info:
      '出牌阶段限一次，你可以弃置一至三张牌，然后摸三张牌；若弃置了至少两张，你本回合使用牌无距离限制；若弃置了三张，你回复1点体力。',
  },
}
