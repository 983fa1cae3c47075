export const jingfanma: CardFile = {
  kind: { type: 'equip', subtype: 'equip4', fullskin: true, distance: { globalFrom: -1 } },
  texts: {
    jingfanma: '惊帆',
    jingfanma_bg: '-马',
    jingfanma_info: '你的进攻距离+1',
  },
}
