export const dawan: CardFile = {
  kind: { type: 'equip', subtype: 'equip4', fullskin: true, distance: { globalFrom: -1 } },
  texts: {
    dawan: '大宛',
    dawan_bg: '-马',
    dawan_info: '锁定技，你计算与其他角色的距离-1。',
  },
}
