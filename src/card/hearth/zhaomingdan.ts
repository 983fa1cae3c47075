export const zhaomingdan: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: (_card, player, target) => target !== player && target.countCards('hej') > 0,
    content: [
      ({ player, target }) => {
        if (!target.countCards('hej')) return
        player.discardPlayerCard(target, 'hej', 'visible', true).delay = false
        game.delay(0.5)
      },
      ({ target }) => {
        target.draw('nodelay')
        game.delay(0.5)
      },
      ({ player }) => player.draw(),
    ],
    ai: {
      order: 9.5,
      value: 6,
      useful: 3,
      result: {
        target: (player, target) => {
          const friend = get.attitude(player, target) > 0
          const judged = target.getCards('j')
          if (friend && judged.length) {
            const trick = { name: judged[0].viewAs ?? judged[0].name }
            return judged.length === 1 && get.effect(target, trick, target, player) >= 0 ? 0 : 3
          }
          const [hand, worn] = [target.countCards('h'), target.countCards('e')]
          if ((!hand || target.hasSkillTag('noh')) && (!worn || target.hasSkillTag('noe'))) return 0
          if (!hand && worn === 1 && target.getEquip('baiyin') && target.isDamaged()) return 0.01
          return friend ? 0.1 : -1.5
        },
      },
    },
  },
  texts: {
    zhaomingdan: '照明弹',
    zhaomingdan_info: '出牌阶段，对一名其他角色使用。观看其手牌并弃置其区域里的一张牌，然后其与你各摸一张牌。',
  },
}
