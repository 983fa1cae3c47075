/** Characters of the packs `swd`, `gujian`, `xianjian` and `xiake`. */
export default {
  swd_huzhongxian: 'priest old long purple unarmed with:amphora', swd_anka: 'is:cat black moon', swd_septem: 'knight young blue hair:ginger castle', swd_kama: 'gown braids circlet skin:tan orange unarmed',
  swd_nicole: 'citizen wine hair:red horns batwings', swd_wangsiyue: 'lady sky', swd_weida: 'knight white hair:blond castle', swd_xuanyuanjianxian: 'priest hat:1 old long white sword divine',
  swd_chenjingchou: 'swordsman young sky sword', swd_duguningke: 'noble pink', swd_guyue: 'scholar flowing young white hair:white ears fan', swd_tuobayuer: 'fighter furs braids red sword',
  swd_yuwentuo: 'swordsman cloak young brown sword', swd_yuxiaoxue: 'lady hat:3 white hair:white snow', swd_jiliang: 'scholar hat:1 young teal', swd_shuijing: 'lady teal waves', swd_quxian: 'fighter moss bow',
  swd_xiyan: 'warrior stubble mace', swd_cheyun: 'lady child hat:3 orange with:gears', swd_huanyuanzhi: 'scholar hat:3 young white sword', swd_murongshi: 'lady hat:1 purple fan', swd_jipeng: 'head:eagle-head skin:brown leather wings unarmed',
  swd_qi: 'swordsman young black hair:grey', swd_luchengxuan: 'scholar hat:2 young blue brush', swd_xiarou: 'lady hat:2 green', swd_moye: 'lady flowing flowers sand', swd_zhaoyun: 'as:huangfuzhaoyun swordsman young white halberd',
  swd_hengai: 'lady hat:0 teal with:pan-flute', swd_duanmeng: 'fighter black veil', swd_jiangwu: 'warrior full stout axe', swd_tuwei: 'priest hood young moss staff', swd_yeyaxi: 'lady bob flowers orange',
  swd_muyun: 'swordsman young white hair:white sword', swd_lanyin: 'fighter sky sword', swd_zhiyin: 'lady hat:1 wine', swd_qiner: 'lady hat:3 gold', swd_jiuyou: 'scholar flowing young purple hair:lilac',
  swd_duopeng: 'is:hummingbird green', swd_fengtianling: 'swordsman spiky young red', swd_huyue: 'lady flowing ears hair:orange pink', swd_jialanduo: 'monk orange skin:dark staff', swd_rongshuang: 'lady hat:2 white',
  swd_zhuoshanzhu: 'warrior bare stubble hammer', swd_jiting: 'lady hat:0 gold', swd_sikongyu: 'swordsman ponytail young brown', swd_muyue: 'lady flowing circlet sky hair:sky moon', swd_ziqiao: 'fighter bun merry orange hammer',
  swd_fengyu: 'lord hat:1 young red spear', swd_huanglei: 'warrior gold full', swd_kendi: 'cloak turban teal full skin:tan unarmed with:open-book', swd_lilian: 'citizen circlet sky hair:blond castle',
  swd_kangnalishi: 'cleric mitre purple old long castle', swd_xuanyuanjiantong: 'swordsman child gold sword', swd_huiyan: 'monk gold stout staff', swd_shanxiaoxiao: 'lady hat:3 merry moss flower unarmed forest', swd_yuchiyanhong: 'fighter red',
  swd_hanluo: 'swordsman sky hair:navy snow', swd_fu: 'head:monkey skin:sand furs staff', swd_linyue: 'scholar young navy moon', swd_zidashu: 'warrior stout wild orange', swd_maixing: 'warrior young sand bow',
  swd_fuyan: 'priest goatee', swd_haidapang: 'lady hat:3 stout merry blue waves', swd_shaowei: 'lady purple stars', swd_youzhao: 'general young navy spear', swd_shangzhang: 'swordsman young moss',
  swd_situqiang: 'lady hat:1 red flowers', swd_chunyuheng: 'scholar old goatee', swd_hanlong: 'rogue veil black sword', swd_yuli: 'lady flowing antlers teal waves', swd_zhanggao: 'general young bow', swd_shuwaner: 'lady hat:0 pink',
  swd_xiaohuanglong: 'is:sea-dragon gold small clouds', swd_hupo: 'swordsman child ears orange hair:orange', swd_jiangziya: 'as:jiangziya', swd_miles: 'knight black hair:blond castle', swd_satan: 'demon bare flowing wine batwings grim goatee unarmed fire',

  pal_lixiaoyao: 'swordsman young merry blue sword', pal_zhaoliner: 'lady hat:3 sky waves', pal_linyueru: 'fighter purple sword', pal_anu: 'lady braids bandana white staff', pal_wangxiaohu: 'warrior young brown glaive',
  pal_sumei: 'lady flowing ears red', pal_shenqishuang: 'lady hat:0 white with:banjo', pal_jingtian: 'swordsman short young merry sand with:two-coins', pal_xuejian: 'lady hat:3 red hair:wine', pal_longkui: 'lady flowing blue hair:navy unarmed',
  pal_longkuigui: 'as:pal_longkui lady flowing red hair:red skin:pale aura scythe', pal_zixuan: 'lady hat:1 purple hair:purple', pal_changqing: 'priest hat:0 young white sword', pal_nangonghuang: 'swordsman spiky young orange',
  pal_wenhui: 'fighter gold mace', pal_wangpengxu: 'lady hat:2 pink flowers', pal_xingxuan: 'scholar flowing young navy hair:lilac stars', pal_leiyuange: 'warrior black grim shaven bow', pal_yuntianhe: 'furs spiky young merry bow forest',
  pal_hanlingsha: 'fighter bun red with:daggers unarmed', pal_liumengli: 'lady hat:0 navy with:harp', pal_murongziying: 'priest hat:1 young sky sword', pal_xuanxiao: 'swordsman flowing young white hair:wine thirdeye fire',
  pal_jiangyunfan: 'swordsman leather young wine hair:ginger', pal_tangyurou: 'lady hat:2 teal willow with:umbrella', pal_longyou: 'swordsman young purple hair:purple spear', pal_xiaoman: 'lady child hat:3 red hair:ginger',
  pal_xiahoujinxuan: 'scholar hat:1 young red brush', pal_muchanglan: 'fighter green sword', pal_xia: 'fighter bob gold', pal_jiangcheng: 'swordsman young grim navy', pal_yuejinzhao: 'swordsman young eyepatch black',
  pal_yueqi: 'lady bob merry white', pal_mingxiu: 'lady hat:1 moss with:asian-lantern', pal_xianqing: 'scholar flowing young ears hair:white grey', pal_luozhaoyan: 'fighter wine glaive', pal_jushifang: 'scholar hat:2 young brown unarmed with:gears',

  gjqt_bailitusu: 'swordsman young black thirdeye sword', gjqt_fengqingxue: 'lady braids blue scythe', gjqt_xiangling: 'lady child hat:3 ears orange hair:ginger fan', gjqt_fanglansheng: 'scholar hat:4 young sky unarmed with:prayer-beads',
  gjqt_yinqianshang: 'swordsman stubble brown with:jug', gjqt_hongyu: 'lady hat:1 red sword', gjqt_yuewuyi: 'swordsman young blue hair:brown with:gears', gjqt_wenrenyu: 'fighter red spear', gjqt_xiayize: 'priest hat:0 young grey sword',
  gjqt_aruan: 'lady braids flowers green flute', gjqt_xunfang: 'noble pink', gjqt_ouyangshaogong: 'scholar flowing young gold zither',

  xk_guyuexuan: 'scholar hat:1 young teal unarmed', xk_jinji: 'swordsman spiky young grim wine sword', xk_fujianhan: 'warrior hat:2 young merry sword with:jug',
}
