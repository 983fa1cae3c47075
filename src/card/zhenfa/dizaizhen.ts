export const dizaizhen: CardFile = {
  kind: {
    type: 'zhenfa',
    mode: ['guozhan'],
    chongzhu: true,
    enable: () => game.hasPlayer((seat) => seat.isNotMajor!()),
    selectTarget: -1,
    filterTarget: (_card, _player, target) => target.isNotMajor!(),
    content: [({ target }) => game.asyncDraw([target])],
    ai: { order: 7, result: { target: 1 }, tag: { draw: 1 } },
  },
  texts: { dizaizhen: '地载阵', dizaizhen_info: '所有小势力角色摸一张牌' },
}
