export const diaohulishan: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    selectTarget: [1, 2],
    filterTarget: (_card, player, target) => target !== player,
    global: 'g_diaohulishan',
    content: [({ target }) => target.addTempSkill('diaohulishan')],
    ai: {
      basic: { order: 10, useful: [2, 1], value: 4 },
      wuxie: () => 0,
      result: {
        player: (player, target) => {
          const attitude = get.attitude(player, target)
          if ((target.hp === 1 && attitude < 0) || !game.hasPlayer((seat) => get.attitude(player, seat) < attitude)) return 0
          return target === player.next || target === player.previous ? 1.5 : 1
        },
      },
    },
  },
  skills: {
    /** The seat is out of reach until the end of the turn. */
    diaohulishan: {
      mod: { cardEnabled: () => false, cardSavable: () => false, targetEnabled: () => false },
      mark: true,
      intro: { content: '不计入距离的计算且不能使用牌且不是牌的合法目标' },
      group: 'undist',
    },
    g_diaohulishan: {
      trigger: { player: 'useCardAfter' },
      forced: true,
      popup: false,
      filter: ({ card }) => card.name === 'diaohulishan',
      content: [({ player }) => player.draw()],
    },
  },
  texts: {
    diaohulishan: '调虎离山',
    diaohulishan_info:
      '出牌阶段，对至多两名其他角色使用。目标角色于此回合结束之前不计入距离的计算且不能使用牌且不是牌的合法目标。此牌结算结束时，你摸一张牌',
  },
}
