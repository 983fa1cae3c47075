/** The minions of the mode `stone`, by career. */
export default {
  stone_tutengyongshi: 'head:buffalo-head skin:brown plate red axe', stone_xuejuren: 'savage orc bald skin:grey mace', stone_tuyuansu: 'is:rock-golem brown', stone_huoyuansu: 'is:ifrit orange fire', stone_fachao: 'is:totem blue waves',
  stone_huoshe: 'is:totem-mask red fire', stone_huoli: 'is:totem-head green', stone_huoyanweishi: 'is:fire-silhouette red', stone_tutengshi: 'savage horns skin:sky hair:navy unarmed with:totem', stone_shachuisaman: 'savage furs dwarf sand hammer',
  stone_wanshiyuansu: 'is:golem-head grey', stone_shalinxingzhe: 'is:lizardman sand',

  stone_kuangyedoushi: 'savage elf skin:lilac hair:green paint green forest', stone_conglinshouwei: 'mage elf antlers moss hair:brown full forest', stone_baohuzhishu: 'is:holy-oak green', stone_liebao: 'is:feline gold', stone_zongxiong: 'is:bear-head brown forest',
  stone_baoqishi: 'knight elf skin:lilac hair:navy purple glaive', stone_renyaqishi: 'savage elf hair:white teal with:saber-tooth', stone_huangyeqishi: 'knight horned moss full spear', stone_huoshanxiemu: 'is:burning-tree red fire', stone_conglinxiaoshou: 'is:owl purple moon',
  stone_lindishuyao: 'ranger elf antlers skin:moss hair:green green spear',

  stone_xunmenglong: 'is:velociraptor red', stone_caoyuanshi: 'is:lion gold', stone_leiouke: 'is:griffin-symbol orange', stone_huofu: 'is:boar wine', stone_misha: 'is:bear-face sand', stone_jiewangzhu: 'is:hanging-spider moss',
  stone_xunshoushi: 'rogue dwarf brown with:whip', stone_senlinlang: 'is:wolf-head grey forest', stone_tujiu: 'is:vulture brown', stone_muyangren: 'rogue straw sand stubble with:shepherds-crook', stone_jujishou: 'rogue hood moss rifle',
  stone_damoshatuo: 'is:camel-head sand sun', stone_huangjialeixiang: 'is:elephant-head blue',

  stone_shuiyuansu: 'is:ice-golem sky waves', stone_wushixuetu: 'mage child braids pink hair:ginger staff', stone_huoyao: 'is:spark-spirit orange fire', stone_falifulong: 'is:sea-serpent sky stars', stone_yingxiongzhihun: 'knight undead helm sky aura',
  stone_shifazhe: 'is:gooey-daemon purple', stone_aoshushi: 'mage purple goatee with:crystal-ball', stone_faqishi: 'knight helm purple staff', stone_fuhuokaijia: 'knight undead greathelm teal', stone_kaodalalong: 'is:wyvern blue snow',
  stone_yanshushi: 'mage spiky red hair:orange fire', stone_xulingwushi: 'head:mummy-head skin:lilac cloak navy staff stars',

  stone_hudunren: 'is:robot-golem gold', stone_junxuguan: 'citizen uniform blue moustache with:wooden-crate', stone_yurenqishi: 'head:frog skin:green plate gold spear', stone_chidunweishi: 'knight helm blue with:checked-shield', stone_liewangshouwei: 'knight greathelm gold wings',
  stone_longwangpeiou: 'royal horns red hair:red', stone_baoweizhe: 'knight bald skin:sky white hammer', stone_guiqishi: 'knight small helm moss spear with:turtle', stone_shenmiqishou: 'knight greathelm black spear moon', stone_shixiangweishi: 'knight helm grey skin:grey hair:grey halberd',
  stone_xuefanzhanshi: 'rogue bandana wine stubble sword waves', stone_xunmashi: 'rogue cap brown with:horseshoe',

  stone_lieyanxiaogui: 'is:imp orange fire', stone_xiaoguishouling: 'is:imp-laugh wine', stone_xiaogui: 'is:imp moss small', stone_kongjuzhanma: 'is:horse-head black fire', stone_morishouwei: 'demon plate bald red batwings grim sword', stone_xukongxingzhe: 'is:spectre navy',
  stone_diyuhuo: 'is:burning-skull green', stone_diyuhuox: 'is:rock-golem green fire', stone_heishitanfan: 'rogue hood black with:round-potion', stone_zhaohuanzhe: 'mage hood wine with:pentacle', stone_meimo: 'she citizen demon purple batwings',
  stone_tongkunvwang: 'she royal demon black skin:lilac with:whip', stone_xukongkongmo: 'is:daemon-skull purple', stone_fukongmoyan: 'is:eyestalk wine',

  stone_zhihuiguan: 'knight orc red banners', stone_kuangzhanshi: 'savage orc crest skin:sky hair:red red', stone_zhujiashi: 'apron short full brown hammer with:anvil', stone_jiangong: 'savage orc bald black unarmed with:whip', stone_chidunshinv: 'knight braids blue hair:blond with:viking-shield',
  stone_yuanhou: 'is:monkey brown', stone_heiyaoyaoshou: 'is:anubis black', stone_honglongyongshi: 'knight horned red batwings', stone_peilianshi: 'rogue bandana sand moustache with:target-dummy', stone_jingyingweishi: 'knight orc helm wine axe',
  stone_mengmaren: 'is:mammoth brown snow', stone_zhifuzhe: 'savage orc ponytail orange with:tomahawk',

  stone_daomufeizei: 'rogue veil sand with:trench-spade', stone_qiezei: 'rogue hood grey with:lockpicks', stone_heitieairen: 'rogue dwarf skin:grey hair:black black hammer', stone_tegong: 'citizen navy mask with:stiletto', stone_haidaotoumu: 'citizen uniform tricorne red full hair:black waves',
  stone_haidao: 'rogue bandana blue stubble waves sword', stone_cike: 'rogue hood veil black with:daggers', stone_duyanhaidao: 'rogue tricorne eyepatch brown wild waves', stone_gangtiewushi: 'head:metal-golem-head skin:grey power grey sword', stone_lifaji: 'head:robot-antennas skin:gold apron teal unarmed with:scissors',
  stone_shihualong: 'is:gargoyle grey', stone_xiushuihaidao: 'rogue goblin tricorne orange waves', stone_zousishangfan: 'citizen goblin tophat moss with:swap-bag',

  stone_beijunmushi: 'cleric hood white with:open-book', stone_guanliyuan: 'citizen old glasses brown with:book-pile', stone_linghunjisi: 'cleric horns skin:lilac hair:white purple', stone_heianjiaotu: 'cleric undead hood black', stone_guangyaozhizi: 'is:spark-spirit gold sun',
  stone_longmianjiaoguan: 'cleric horns teal staff', stone_shengdianzhishi: 'cleric mitre gold full', stone_suoxiaojishi: 'apron child spiky goggles teal hair:pink with:ray-gun', stone_anyingzisi: 'is:grim-reaper purple', stone_guangmingquan: 'is:well gold',
  stone_muguangchulong: 'is:wyvern purple small moon', stone_shenshengyongshi: 'knight white halo',

  stone_zhongshi: 'knight helm red moustache', stone_zhucangzhe: 'rogue small hood brown with:knapsack', stone_huoqiangshou: 'rogue dwarf beret blue rifle', stone_lansaizhanshi: 'head:frog skin:blue leather spear waves', stone_kutongsiseng: 'cleric bald scar grim wine',
  stone_yuanguanying: 'is:haunting black', stone_dijieshicong: 'rogue young bob sky with:round-shield', stone_yaosaishouwei: 'knight greathelm blue halberd castle', stone_famingjia: 'apron spiky old goggles moss unarmed with:light-bulb', stone_chilundashi: 'apron small bald full glasses orange unarmed with:gears',
  stone_hanguangzhizhe: 'head:angler-fish skin:sky cloak navy staff', stone_aihaozhihun: 'is:ghost sky moon', stone_fennuxiaoji: 'is:chicken red small', stone_juxingchanchu: 'is:frog moss', stone_wuyi: 'head:tribal-mask skin:orange bare staff', stone_langren: 'is:werewolf grey moon',
  stone_shishigui: 'is:shambling-zombie moss', stone_fatiaozhuru: 'is:vintage-robot orange small', stone_mingguangjisi: 'cleric circlet gold hair:blond sun', stone_nianqingjisi: 'cleric elf sky hair:navy', stone_aomishouwei: 'mage hood teal unarmed with:secret-book',
  stone_yanjingshe: 'is:rattlesnake gold', stone_zhiyuzhe: 'cleric wimple green with:health-potion', stone_mafengzhuru: 'rogue goblin spiky purple hair:grey',

  stone_shumiao: 'is:sprout green small', stone_shuren: 'is:evil-tree orange fire', stone_shurenx: 'is:evil-tree moss', stone_shurenxx: 'is:tree-face brown', stone_youlinglang: 'is:wolf-howl sky moon', stone_xiaojingling: 'is:fairy-wings sky small stars', stone_zhumo: 'is:masked-spider purple',
  stone_jingxiang: 'she mage sky skin:sky hair:white aura', stone_shengguanghuwei: 'knight gold halo wings hair:blond', stone_liegou: 'is:hound brown', stone_mianyang: 'is:sheep white', stone_qingwa: 'is:frog green small', stone_shengjiachong: 'is:gold-scarab teal',
  stone_tuteng1: 'is:totem-head grey', stone_tuteng2: 'is:totem orange fire', stone_tuteng3: 'is:totem-mask sky clouds', stone_tuteng4: 'is:totem green', stone_xinbing: 'knight young helm white',

  stone_siwangzhiyi: 'is:spiked-dragon-head black fire', stone_alaikesita: 'is:dragon-head red fire', stone_yisela: 'is:dragon-head green moon', stone_nuoziduomu: 'is:spiked-dragon-head gold', stone_maligousi: 'is:spiked-dragon-head blue stars', stone_aolajier: 'is:djinn sky clouds',
  stone_andongni: 'as:hs_antonidas mage pointed old long purple', 'stone_jialakesi stone_jialakesix': 'as:jialakesi demon plate bald skin:red black goatee grim unarmed aura fire', stone_kelushi: 'is:dinosaur-rex green', stone_geluomashi: 'savage orc ponytail wine',
  stone_aidewen: 'as:hs_aedwin rogue flowing veil red hair:black sword', stone_sainaliusi: 'as:hs_sainaliusi savage elf flowing antlers skin:moss hair:green full staff forest', stone_fuding: 'as:hs_fuding knight old full white divine', stone_weilun: 'as:hs_wvelen cleric old long skin:lilac circlet purple staff',
}
