/** The card types that this pack adds: their sort positions and names. */
export default {
  cardType: { hsmengjing: 0.5, hsbaowu: 0.5, hsdusu: 0.5, hsshenqi: 0.5, hsyaoshui: 0.5, hsqingyu: 0.5, hsqizhou: 0.5, hsjixie: 0.5 },
  translate: {
    hsmengjing: '梦境',
    hsbaowu: '宝物',
    hsdusu: '毒素',
    hsshenqi: '神器',
    hsyaoshui: '药水',
    hsqingyu: '青玉',
    hsqizhou: '祈咒',
    hsjixie: '机械',
    hstuteng: '图腾',
  },
} satisfies Partial<CharacterPack & Pick<CardPack, 'cardType'>>
