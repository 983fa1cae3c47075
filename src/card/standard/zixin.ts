export const zixin: CardFile = {
  kind: { type: 'equip', subtype: 'equip4', fullskin: true, distance: { globalFrom: -1 } },
  texts: {
    zixin: '紫骍',
    zixin_bg: '-马',
    zixin_info: '锁定技，你计算与其他角色的距离-1。',
  },
}
