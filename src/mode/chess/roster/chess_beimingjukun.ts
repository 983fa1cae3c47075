export const chess_beimingjukun: Character = {
  entry: ['male', 'qun', 25, ['boss_wuying', 'cangming'], ['boss', 'chessboss']],
  skills: {
    boss_wuying: { mod: { globalTo: (_from, _to, distance) => distance + 2, chessMove: (_player, cells) => cells - 1 } },
    cangming: {
      enable: 'phaseUse',
      usable: 1,
      unique: true,
      filter: (_event, player) => !player.isTurnedOver() && new Set(player.getCards('h').map((card) => get.suit(card))).size >= 4,
      filterCard: (card) => !ui.selected.cards.some((chosen) => get.suit(chosen) === get.suit(card)),
      complexCard: true,
      selectCard: 4,
      filterTarget: (_card, player, target) => target !== player,
      selectTarget: -1,
      check: (card) => 10 - get.value(card),
      content: [
        ({ player, target }) => {
          target.goMad()
          if (!player.isTurnedOver()) player.turnOver()
          player.addSkill('cangming2')
        },
      ],
      ai: {
        order: 10,
        result: { target: (player) => (player.getEnemies().length > 1 ? -10 : 0) },
        effect: {
          /** The AI saves its cards for `cangming`, which needs all four suits. It still uses cards that gain other cards. */
          player: (card, player) => {
            if (typeof card !== 'object' || ['wuzhong', 'shunshou', 'yuanjiao', 'yiyi'].includes(card.name)) return
            if (_status.currentPhase !== player || player.hasSkill('cangming2') || player.getEnemies().length < 2) return
            if (player.hp >= 6 && player.countCards('h') < player.hp) return 'zeroplayertarget'
          },
        },
      },
    },
    cangming2: {
      trigger: { player: ['phaseBegin', 'dieBegin'] },
      silent: true,
      content: [
        ({ player }) => {
          for (const unit of game.players) if (unit.isMad()) unit.unMad()
          player.removeSkill('cangming2')
        },
      ],
    },
  },
  texts: {
    chess_beimingjukun: '北溟巨鲲',
    boss_wuying: '无影',
    boss_wuying_info: '锁定技，其他角色与你的距离+2，你的移动距离-1。',
    cangming: '颠动沧溟',
    cangming_info:
      '出牌阶段限一次，你可以弃置四张花色各不相同的手牌并将武将牌翻至背面，令所有其他角色进入混乱状态，直到你的下一个回合开始。',
  },
}
