export const yiyi: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    enable: true,
    selectTarget: () => (get.mode() === 'guozhan' ? -1 : [1, 3]),
    filterTarget: (_card, player, target) => {
      if (get.is.versus()) return target.side === player.side
      if (get.mode() !== 'guozhan') return true
      return target === player || (!['unknown', 'ye'].includes(player.identity) && target.identity === player.identity)
    },
    content: [
      ({ target }) => {
        target.draw(2)
        target.chooseToDiscard(2, 'he', true).set('ai', get.disvalue)
      },
    ],
    ai: {
      wuxie: () => 0,
      basic: { order: 5, useful: 3, value: 3 },
      result: {
        target: (player, target) => {
          const hand = target.getCards('h')
          if (hand.length > 1) return Math.sqrt(target.countCards('he'))
          return player === target && hand[0]?.name === 'yiyi' ? 0 : 0.3
        },
      },
      tag: { loseCard: 1, discard: 1, norepeat: 1 },
    },
  },
  texts: {
    yiyi: '以逸待劳',
    yiyi_bg: '逸',
    yiyi_info: '对与任意三名角色使用，摸两张牌然后弃置两张牌',
    yiyi_info_guozhan: '对与自己势力相同的所有角色使用，摸两张牌然后弃置两张牌',
    yiyi_info_combat: '对所有友方角色使用，摸两张牌然后弃置两张牌',
  },
}
