export const tianfuzhen: CardFile = {
  kind: {
    type: 'zhenfa',
    mode: ['guozhan'],
    chongzhu: true,
    enable: () => game.hasPlayer((seat) => seat.isMajor!()),
    selectTarget: -1,
    filterTarget: (_card, _player, target) => target.isMajor!() && target.countCards('he') > 0,
    content: [({ target }) => void (target.chooseToDiscard('he', true).delay = false)],
    ai: { order: 7, result: { target: -1 }, tag: { discard: 1 } },
  },
  texts: { tianfuzhen: '天覆阵', tianfuzhen_info: '所有大势力角色弃置一张牌' },
}
