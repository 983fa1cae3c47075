export const zhufangshenshi: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    global: 'g_zhufangshenshi',
    filterTarget: (_card, player, target) => target !== player,
    content: [
      ({ player, target }) => {
        player.storage.zhufangshenshi = target
        player.addTempSkill('zhufangshenshi')
      },
    ],
    ai: {
      value: 4,
      useful: [2, 1],
      order: 7,
      wuxie: () => 0,
      result: {
        player: (player, target) => {
          if (!target || get.attitude(player, target) >= 0) return 0.3
          return get.distance(player, target) > 1 ? 1 : 0.6
        },
      },
      tag: { norepeat: 1 },
    },
  },
  skills: {
    zhufangshenshi: {
      mark: true,
      intro: { content: 'player' },
      onremove: true,
      mod: { targetInRange: (_card, player, target) => target === player.storage.zhufangshenshi || undefined },
    },
    g_zhufangshenshi: {
      trigger: { player: 'useCardAfter' },
      silent: true,
      filter: ({ card }) => card.name === 'zhufangshenshi',
      content: [({ player }) => player.draw()],
    },
  },
  texts: {
    zhufangshenshi: '祠符',
    zhufangshenshi_info: '出牌阶段，对一名其他角色使用。本回合你对其使用牌无距离限制；此牌结算后，你摸一张牌。',
  },
}
