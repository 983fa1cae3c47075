/** Characters of the modes `chess`, `tafang` and `story`. */
export default {
  chess_jinchidiao: 'is:eagle-head gold clouds', chess_beimingjukun: 'is:sperm-whale navy waves', chess_wuzhaojinlong: 'is:sea-dragon gold clouds', chess_xingtian: 'is:muscular-torso brown fire',
  tafang_mech_guangmingquan: 'is:well sky', tafang_mech_nengliangqiu: 'is:unstable-orb purple', tafang_mech_jiguanren: 'is:robot-golem brown', tafang_mech_weixingxianjing: 'is:wolf-trap grey',
  tafang_mech_mutong: 'is:barrel sand', tafang_mech_gongchengche: 'is:siege-ram brown banners',
  player: 'swordsman young sword plum',
}
