/** Characters of `mode/boss`, `mode/versus/jiange` and `character/zhuogui`. */
export default {
  boss_hundun: 'is:fleshy-mass gold wings clouds', boss_qiongqi: 'is:saber-toothed-cat-head red batwings peaks', boss_taotie: 'is:ogre teal aura fire', boss_taowu: 'is:boar black fire', boss_zhuyin: 'is:sea-serpent wine moon',
  boss_qingmushilian: 'is:willow-tree green willow', boss_qinglong: 'is:sea-dragon green clouds', boss_mushengoumang: 'priest flowing young antlers wings green hair:green', boss_shujing: 'is:tree-face moss', boss_taihao: 'lord hat:0 green long with:yin-yang',
  boss_chiyanshilian: 'is:heraldic-sun red fire', boss_zhuque: 'is:condor-emblem red fire', boss_huoshenzhurong: 'as:huoshen warrior bare spiky red skin:tan hair:red wild aura fire', boss_yanling: 'is:fire-silhouette orange fire', boss_yandi: 'lord flowing horns red full with:grain-bundle',
  boss_baimangshilian: 'is:maple-leaf gold moon', boss_baihu: 'is:tiger-head white peaks', boss_jinshenrushou: 'general hat:3 gold hair:white full grim axe', boss_mingxingzhu: 'is:ionic-column gold', boss_shaohao: 'lord hat:1 white goatee wings',
  boss_xuanlinshilian: 'is:snowflake-2 sky snow', boss_xuanwu: 'is:tortoise navy waves', boss_shuishengonggong: 'warrior bare flowing blue skin:sky hair:red wild spear waves', boss_shuishenxuanming: 'lady flowing circlet sky hair:white aura snow', boss_zhuanxu: 'lord hat:0 black full stars',
  boss_zhuoguiquxie: 'official hat:1 red wild grim skin:dark sword', baiwuchang: 'scholar undead flowing tall white tongue merry fan mortal', heiwuchang: 'scholar undead flowing tall black skin:grey hair:black grim unarmed mortal with:crossed-chains',
  boss_luocha: 'head:oni skin:red general black glaive mortal', boss_yecha: 'savage demon orc skin:teal hair:red batwings spear mortal', niutou: 'general head:bull skin:brown axe mortal', mamian: 'general head:horse-head skin:sand spear mortal',
  boss_chi: 'is:horned-reptile moss', boss_mo: 'lady undead flowing purple hair:black ears aura mortal', boss_wang: 'is:spectre teal', boss_liang: 'is:floating-ghost pink',
  'nianshou boss_nianshou_heti': 'is:lion red', boss_nianshou_jingjue: 'is:lion teal moon', boss_nianshou_renxing: 'is:lion pink plum', boss_nianshou_ruizhi: 'is:lion gold clouds', boss_nianshou_baonu: 'is:lion black fire',
  boss_zhangchunhua: 'black', boss_zhenji: 'sky', boss_lvbu2: 'red aura fire', boss_lvbu3: 'black aura skin:grey hair:white thirdeye',

  boss_chiyuzhuque: 'is:eagle-emblem red fire', boss_fudibian: 'is:tiger brown', boss_jileibaihu: 'is:tiger-head white', boss_lieshiyazi: 'is:wolf-head navy', boss_lingjiaxuanwu: 'is:turtle teal waves',
  boss_shihuosuanni: 'is:lion orange fire', boss_tuntianchiwen: 'is:sea-serpent blue waves', boss_yunpingqinglong: 'is:sea-dragon teal clouds',
  boss_duanyuzhongda: 'as:simayi', boss_gongshenyueying: 'as:huangyueying with:gears', boss_jiarenzidan: 'as:caozhen general', boss_juechenmiaocai: 'as:xiahouyuan general bow', boss_liedixuande: 'as:liubei',
  boss_qiaokuijunyi: 'as:zhanghe general', boss_tianhoukongming: 'as:zhugeliang', boss_yuhuoshiyuan: 'as:pangtong fire',
}
