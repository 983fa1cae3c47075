export const guisheqi: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: true,
    content: [({ target }) => target.changeHujia()],
    ai: { value: [6, 2, 1], useful: 3, order: 5, result: { target: (_player, target) => 2 / Math.sqrt(Math.max(1, target.hp)) } },
  },
  texts: { guisheqi: '龟蛇旗', guisheqi_info: '出牌阶段，对一名角色使用。其获得1点护甲。' },
}
