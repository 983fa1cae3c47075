export const xiayuncailing: CardFile = {
  kind: { type: 'equip', subtype: 'equip3', fullskin: true, distance: { globalFrom: 1, globalTo: 2 } },
  texts: {
    xiayuncailing: '霞云彩绫',
    xiayuncailing_ab: '彩绫',
    xiayuncailing_bg: '云',
    xiayuncailing_info: '你的防御距离+2，进攻距离-1。',
  },
}

export const daihuofenglun: CardFile = {
  kind: { type: 'equip', subtype: 'equip4', fullskin: true, cardnature: 'fire', distance: { globalFrom: -2, globalTo: -1 } },
  texts: {
    daihuofenglun: '带火风轮',
    daihuofenglun_ab: '风轮',
    daihuofenglun_bg: '轮',
    daihuofenglun_info: '你的进攻距离+2，防御距离-1。',
  },
}
