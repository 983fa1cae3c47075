export const shunshou: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    enable: true,
    range: { global: 1 },
    selectTarget: 1,
    filterTarget: (_card, player, target) => target !== player && target.countGainableCards(player, 'hej') > 0,
    /** Taking a delayed trick may be friendly, so it does not expose the user's role. */
    postAi: (targets) => targets.length === 1 && targets[0].countCards('j') > 0,
    content: [
      ({ player, target }) => {
        if (target.countGainableCards(player, 'hej')) player.gainPlayerCard('hej', target, true)
      },
    ],
    ai: {
      basic: { order: 7.5, useful: 4, value: 9 },
      result: {
        target: (player, target) => {
          if (get.attitude(player, target) <= 0) return target.countCards('he') ? -1.5 : 1.5
          const judged = target.getCards('j')
          if (!judged.length) return -1.5
          const [card] = judged
          const trick = card.viewAs ? { name: card.viewAs } : card
          return trick.name === 'shunshou' || judged.length > 1 || get.effect(target, trick, target, player) < 0 ? 3 : -1.5
        },
        player: (player, target, card) => {
          const attitude = get.attitude(player, target)
          if (attitude < 0 && !target.countCards('he')) return 0
          if (attitude <= 1) return 1
          // From a friend, the AI only takes harmful delayed tricks.
          return get.info(card).ai.result.target(player, target, card) > 0 ? 1 : 0
        },
      },
      tag: { loseCard: 1, gain: 1 },
      wuxie: (target, _card, player, viewer) => {
        if (get.attitude(viewer, player) > 0 && get.attitude(viewer, target) > 0) return 0
      },
    },
  },
  texts: {
    shunshou: '顺手牵羊',
    shunshou_info: '出牌阶段，对距离为1且区域里有牌的一名其他角色使用。你获得其区域里的一张牌。',
  },
}
