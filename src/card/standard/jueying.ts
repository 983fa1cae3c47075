export const jueying: CardFile = {
  kind: { type: 'equip', subtype: 'equip3', fullskin: true, distance: { globalTo: 1 } },
  texts: {
    jueying: '绝影',
    jueying_bg: '+马',
    jueying_info: '锁定技，其他角色计算与你的距离+1。',
  },
}
