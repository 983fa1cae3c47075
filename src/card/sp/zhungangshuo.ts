export const zhungangshuo: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -2 },
    skills: ['zhungangshuo'],
    ai: { equipValue: 4 },
  },
  skills: {
    zhungangshuo: {
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      filter: (_event, player) => player.countCards('h') > 0,
      check: ({ target }, player) => {
        if (get.attitude(player, target) >= 0 || player.countCards('h', (card) => get.value(card) >= 8)) return false
        const theirs = target.countCards('h')
        return theirs > 0 && theirs <= player.countCards('h')
      },
      content: [
        () => game.delayx(),
        ({ player, trigger }) => trigger.target.discardPlayerCard(player, 'h', true),
        ({ player, trigger }) => player.discardPlayerCard(trigger.target, 'h', true),
      ],
    },
  },
  texts: {
    zhungangshuo: '衠钢槊',
    zhungangshuo_info: '当你使用【杀】指定一名角色为目标后，你可令该角色弃置你的一张手牌，然后你弃置其一张手牌',
  },
}
