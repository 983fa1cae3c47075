export const dilu: CardFile = {
  kind: { type: 'equip', subtype: 'equip3', fullskin: true, distance: { globalTo: 1 } },
  texts: {
    dilu: '的卢',
    dilu_bg: '+马',
    dilu_info: '锁定技，其他角色计算与你的距离+1。',
  },
}
