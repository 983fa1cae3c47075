export const zhuahuang: CardFile = {
  kind: { type: 'equip', subtype: 'equip3', fullskin: true, distance: { globalTo: 1 } },
  texts: {
    zhuahuang: '爪黄飞电',
    zhuahuang_bg: '+马',
    zhuahuang_info: '锁定技，其他角色计算与你的距离+1。',
  },
}
