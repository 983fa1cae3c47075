export const hualiu: CardFile = {
  kind: { type: 'equip', subtype: 'equip3', fullskin: true, distance: { globalTo: 1 } },
  texts: {
    hualiu: '骅骝',
    hualiu_bg: '+马',
    hualiu_info: '你的防御距离+1',
  },
}
