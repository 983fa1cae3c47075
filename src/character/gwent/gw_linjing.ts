export const gw_linjing: Character = {
  entry: ['male', 'wu', 4, ['gwyewu']],
  skills: {
    gwyewu: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      position: 'he',
      check: (card) => 8 - get.value(card),
      filter: (_event, player) => player.countCards('he') > 0 && player.getEnemies().some((enemy) => enemy.countCards('he') > 0),
      content: [
        ({ event, player }) => {
          event.targets = player.getEnemies()
          event.$mist = []
        },
        ({ event, player, targets, cards }) => {
          const enemy = targets.filter((seat) => seat.isIn() && seat.countCards('he') > 0).randomGet()
          if (!enemy) return
          player.line(enemy, 'green')
          event.$mist.push('gw_wuyao')
          const [lost] = enemy.randomDiscard()
          if (lost && get.color(lost) === get.color(cards[0])) event.redo()
        },
        ({ event, player }) => player.gainNew(event.$mist),
      ],
      ai: { order: 8, result: { player: 1 } },
    },
    g_gw_wuyao: {
      trigger: { player: 'phaseAfter' },
      silent: true,
      filter: (_event, player) => player.countCards('h', 'gw_wuyao') > 0,
      content: [({ player }) => void (player.lose(player.getCards('h', 'gw_wuyao')).position = undefined)],
    },
  },
  cards: {
    gw_wuyao: {
      type: 'special',
      fullimage: true,
      derivation: 'gw_linjing',
      addinfo: '杀',
      vanish: true,
      autoViewAs: 'sha',
      global: 'g_gw_wuyao',
      ai: { order: () => get.order({ name: 'sha' }) + 0.5 },
    },
  },
  texts: {
    gw_linjing: '林精',
    gwyewu: '叶舞',
    gwyewu_info:
      '出牌阶段限一次，你可以弃置一张牌，令一名随机敌人随机弃置一张牌；若两者颜色相同，重复此效果。然后敌人每弃置了一张牌，你获得一张【雾妖】。',
    gw_wuyao: '雾妖',
    gw_wuyao_info: '可以当作【杀】使用；你的回合结束后，此牌从手牌中消失',
  },
}
