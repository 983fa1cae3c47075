/** Data of the whole pack, and of characters with versions in several packs. */
export default {
  connect: true,
  connectBanned: ['zuoci'],
  perfectPair: { yuanshao: ['yanwen'] },
  characterIntro: {
    zhangjiao:
      '钜鹿人，太平道创始人，自称“大贤良师”，以符水治病，十余年间聚众数十万。公元184年以“苍天已死，黄天当立”为号起事，头裹黄巾，天下响应，不久病逝，而汉室自此衰微。',
    yuanshao:
      '字本初，汝南汝阳人，出身四世三公的名门。曾诛杀宦官，被推为讨伐董卓的盟主，后据有冀、青、幽、并四州，兵强一时。外宽内忌，好谋无断，官渡之战败于曹操，忧愤而死。',
    lusu: '字子敬，临淮东城人。家富好施，曾以一仓米赠周瑜。初见孙权便定下鼎足江东之策，赤壁战前力主联刘抗曹；周瑜死后代领其军，终其一生维护孙刘联盟。',
  },
  translate: { zhangjiao: '旧张角', yuanshao: '旧袁绍', lusu: '旧鲁肃' },
} satisfies Partial<CharacterPack>
