export const swd_jiliang: Character = {
  entry: ['male', 'wu', 3, ['yunchou', 'gongxin', 'jqimou']],
  pairs: ['swd_shuijing', 'swd_jipeng'],
  intro: '韩国的贵胄之后，国破后隐姓埋名，胸藏韬略。他与墨家弟子水镜结伴抗秦，于帷幄之中屡出奇谋。',
  skills: {
    yunchou: {
      alter: true,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => !get.is.altered('yunchou') || player.hasCard((card) => get.type(card) !== 'basic'),
      filterCard: (card) => !get.is.altered('yunchou') || get.type(card) !== 'basic',
      check: (card) => 7 - get.value(card),
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ event, target }) => {
          event.card = target.randomDiscard('h')[0]
          if (!event.card) event.finish()
        },
        ({ player, target, card, cards }) => {
          if (get.color(card) === get.color(cards[0])) player.draw()
          else if (player.countCards('he')) target.draw()
        },
      ],
      ai: { order: 5, threaten: 1.3, result: { target: (_player, target) => (target.hasSkillTag('noh') ? 0 : -1) } },
    },
    jqimou: {
      trigger: { player: 'damageEnd' },
      frequent: true,
      filter: (_event, player) => _status.currentPhase !== player,
      content: [({ player }) => player.draw(), ({ player }) => player.chooseToUse('是否使用一张牌？')],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage') && _status.currentPhase !== target)
              return [1, player.hasSkillTag('jueqing', false, target) ? -1.5 : 0.5]
          },
        },
      },
    },
  },
  texts: {
    swd_jiliang: '姬良',
    yunchou: '运筹',
    yunchou_info:
      '出牌阶段限一次，你可以弃置一张手牌，令一名其他角色随机弃置一张手牌：若两张牌颜色相同，你摸一张牌；否则若你还有牌，其摸一张牌。',
    yunchou_info_alter:
      '出牌阶段限一次，你可以弃置一张非基本手牌，令一名其他角色随机弃置一张手牌：若两张牌颜色相同，你摸一张牌；否则若你还有牌，其摸一张牌。',
    jqimou: '奇谋',
    jqimou_info: '每当你于回合外受到伤害后，你可以摸一张牌，然后可以使用一张牌。',
  },
}
