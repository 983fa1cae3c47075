const CARDS = [
  ...['honghuangzhili', 'sadouchengbing', 'yihuajiemu', 'guilongzhanyuedao', 'guofengyupao', 'chiyanzhenhunqin'],
  ...['qimenbagua', 'xuwangzhimian', 'juechenjinge', 'xiuluolianyuji', 'chixueqingfeng'],
]

export default {
  cardPack: { mode_boss: CARDS },
  order: {
    character: [
      'hundun qiongqi taotie taowu zhuyin',
      'qingmushilian qinglong mushengoumang shujing taihao',
      'chiyanshilian zhuque huoshenzhurong yanling yandi',
      'baimangshilian baihu jinshenrushou mingxingzhu shaohao',
      'xuanlinshilian xuanwu shuishengonggong shuishenxuanming zhuanxu',
      'zhuoguiquxie baiwuchang heiwuchang luocha yecha niutou mamian chi mo wang liang',
      'nianshou_heti nianshou_jingjue nianshou_renxing nianshou_ruizhi nianshou_baonu',
      'lvbu1 lvbu2 lvbu3',
      'caocao guojia zhangchunhua zhenji liubei zhugeliang huangyueying pangtong zhaoyun',
      'zhouyu caiwenji zhangjiao zuoci diaochan huatuo dongzhuo',
    ].flatMap((family) => family.split(' ').map((id) => 'boss_' + id)),
  },
} satisfies Order & Partial<ModeModule>
