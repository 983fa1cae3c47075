/** Characters of the pack `yxs`. */
export default {
  yxs_wuzetian: 'gold sun', yxs_mozi: 'scholar hat:2 black goatee unarmed with:gears', yxs_bole: 'scholar straw old goatee unarmed with:horse-head',
  yxs_aijiyanhou: 'beads bob nemes blue skin:tan hair:black unarmed idle sun', yxs_yangyuhuan: 'lady hat:2 stout gold flowers plum', yxs_baosi: 'lady hat:2 grim wine fire',
  yxs_napolun: 'uniform bicorne navy hair:brown unarmed banners', yxs_kaisa: 'toga laurel wine shaven hair:grey unarmed with:gladius', yxs_zhuyuanzhang: 'official hat:1 gold long grim',
  yxs_libai: 'white with:jug', yxs_luban: 'apron bandana brown full unarmed with:hand-saw', yxs_lvzhi: 'noble grim black', yxs_goujian: 'lord hat:1 goatee grim sword moss', yxs_lishimin: 'official hat:0 gold moustache bow',
  yxs_luobinhan: 'ranger hood green goatee hair:ginger', yxs_handingdun: 'as:luobinhan ermine short beret wine goatee hair:ginger sword castle', yxs_chengjisihan: 'furs furcap white long stout bow peaks',
  yxs_mingchenghuanghou: 'lady braids circlet red', yxs_wangzhaojun: 'lady furs hood red unarmed snow with:banjo', yxs_luocheng: 'general hat:1 young white spear', yxs_direnjie: 'official hat:1 purple long stout',
  yxs_sunwu: 'scholar hat:3 long sword banners with:tied-scroll', yxs_chengyaojin: 'warrior wild stout merry axe', yxs_yujix: 'lady hat:0 sword moon', yxs_xiangyu: 'general hat:2 black full grim halberd',
  yxs_yingzheng: 'lord hat:0 black full grim sword', yxs_yuefei: 'general hat:0 red goatee spear', yxs_fuermosi: 'citizen cap brown shaven pipe city hair:brown', yxs_guiguzi: 'priest flowing old long grey staff stars',
  yxs_zhaoyong: 'lord hat:1 furs moustache bow', yxs_yangguang: 'lord hat:0 moustache purple waves', yxs_tangbohu: 'scholar hat:4 young merry brush plum', yxs_zhangsanfeng: 'priest hat:0 old long sky unarmed with:yin-yang',
  yxs_nandinggeer: 'apron bun wimple navy hair:brown unarmed with:old-lantern', yxs_weizhongxian: 'official hat:0 old shaven skin:pale red grim', yxs_meixi: 'lady hat:3 purple fan',
}
