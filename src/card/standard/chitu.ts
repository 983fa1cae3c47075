export const chitu: CardFile = {
  kind: { type: 'equip', subtype: 'equip4', fullskin: true, distance: { globalFrom: -1 } },
  texts: {
    chitu: '赤兔',
    chitu_bg: '-马',
    chitu_info: '锁定技，你计算与其他角色的距离-1。',
  },
}
