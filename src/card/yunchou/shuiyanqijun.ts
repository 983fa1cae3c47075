export const shuiyanqijun: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: () => game.hasPlayer((seat) => seat.countCards('e') > 0),
    selectTarget: -1,
    filterTarget: (_card, _player, target) => target.countCards('e') > 0,
    reverseOrder: true,
    content: [
      ({ target }) => {
        if (target.countCards('e')) target.chooseToDiscard('e', true)
      },
    ],
    ai: {
      basic: { order: 9 },
      result: { target: (_player, target) => (target.countCards('e') ? -1 : 0) },
      tag: { multitarget: 1, multineg: 1 },
    },
  },
  texts: {
    shuiyanqijun: '水攻',
    shuiyanqijun_info: '令所有有装备的角色各弃置一张装备牌',
  },
}
