export const guohe: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    enable: true,
    selectTarget: 1,
    filterTarget: (_card, player, target) => target !== player && target.countDiscardableCards(player, 'hej') > 0,
    /** Removing a delayed trick may be friendly, so it does not expose the user's role. */
    postAi: (targets) => targets.length === 1 && targets[0].countCards('j') > 0,
    content: [
      ({ player, target }) => {
        if (target.countDiscardableCards(player, 'hej')) player.discardPlayerCard('hej', target, true)
      },
    ],
    ai: {
      basic: { order: 9, useful: 1, value: 5 },
      result: {
        target: (player, target) => {
          const lion = target.hp < target.maxHp && target.getEquip('baiyin')
          if (get.attitude(player, target) > 0) {
            const judged = target.getCards('j')
            if (judged.length) {
              const [card] = judged
              const trick = card.viewAs ? { name: card.viewAs } : card
              if (trick.name === 'guohe' || judged.length > 1 || get.effect(target, trick, target, player) < 0) return 3
            }
            // Losing 白银狮子 heals.
            if (lion && get.recoverEffect(target, player, player) > 0) {
              if (target.hp === 1 && !target.hujia) return 1.6
              return target.hp === 2 ? 0.01 : 0
            }
          }
          const worn = target.countCards('e')
          const noHand = !target.countCards('h') || target.hasSkillTag('noh')
          const noEquipment = !worn || target.hasSkillTag('noe') || (worn === 1 && lion)
          return noHand && noEquipment ? 0 : -1.5
        },
      },
      tag: { loseCard: 1, discard: 1 },
    },
  },
  texts: {
    guohe: '过河拆桥',
    guohe_bg: '拆',
    guohe_info: '出牌阶段，对区域里有牌的一名其他角色使用。你弃置其区域里的一张牌。',
  },
}
