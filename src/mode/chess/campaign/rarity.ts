/** The rarity of characters in the campaign, and what they are worth. Unlisted characters are common. */

declare global {
  type Rarity = keyof typeof TOKENS
  interface Game {
    getRarity: typeof getRarity
  }
}

/** The recruit tokens for a duplicate or a dismissed character, and the `price` of recruiting a challenged one. */
export const TOKENS = {
  legend: { duplicate: 600, dismissed: 400, price: 1600 },
  epic: { duplicate: 150, dismissed: 100, price: 400 },
  rare: { duplicate: 30, dismissed: 20, price: 100 },
  common: { duplicate: 10, dismissed: 5, price: 40 },
}
const LISTED = ['legend', 'epic', 'rare'] as const

/** The tiers of characters, from the strongest to the weakest. */
export const TIERS = ['s', 'ap', 'a', 'am', 'bp', 'b', 'bm', 'c', 'd']

export const getRarity = (id: string): Rarity => LISTED.find((rarity) => lib.rank.rarity[rarity].includes(id)) ?? 'common'

export const getTokenValues = (id: string): (typeof TOKENS)[Rarity] => TOKENS[getRarity(id)]

/** Removes missing characters from the lists of tiers and rarities, and builds the lists `all` and `common`. */
export const pruneLists = (): void => {
  const { rank } = lib
  const filterExisting = (list: string[] = []): string[] => list.filter((id) => lib.character[id])
  for (const tier of TIERS) rank[tier] = filterExisting(rank[tier])
  for (const rarity of LISTED) rank.rarity[rarity] = filterExisting(rank.rarity[rarity])
  rank.all = TIERS.flatMap((tier) => rank[tier])
  rank.rarity.common = rank.all.filter((id: string) => getRarity(id) === 'common')
}

/** Returns the characters of these tiers that are not taken. If there are fewer than `needed`, the nearest tiers are added. */
export const listByTiers = (tiers: string[], taken: string[], needed = 1): string[] => {
  const getTierDistance = (tier: string): number => Math.min(...tiers.map((each) => Math.abs(TIERS.indexOf(each) - TIERS.indexOf(tier))))
  const pool: string[] = []
  for (const tier of TIERS.toSorted((a, b) => getTierDistance(a) - getTierDistance(b)))
    if (!getTierDistance(tier) || pool.length < needed) pool.addArray(lib.rank[tier].filter((id: string) => !taken.includes(id)))
  return pool
}

export const labelRarity = (button: Button): Button => {
  const rarity = getRarity(button.link)
  if (rarity !== 'common') ui.create.div(`.rarity.${rarity}`, get.translation(rarity), button)
  return button
}

const splitIds = (text: string): string[] => text.trim().split(/\s+/)

const rarity = {
  legend: splitIds(`
    swd_muyun shen_caocao swd_zhaoyun swd_septem hs_sthrall hs_malorne swd_yuwentuo swd_duguningke swd_guyue swd_yuxiaoxue swd_huanglei
    pal_liumengli pal_yuntianhe swd_xuanyuanjianxian diaochan gjqt_aruan hs_neptulon shen_lvbu swd_qi swd_huzhongxian hs_medivh
    shen_zhugeliang yxs_wuzetian sp_pangtong swd_murongshi shen_lvmeng chenlin diy_caiwenji re_luxun shen_zhaoyun zhangchunhua
    shen_zhouyu shen_simayi shen_guanyu hs_siwangzhiyi chengyu yangxiu hs_malygos hs_ysera hanba hs_aya hs_kazhakusi gw_jieluote
    gw_yenaifa gw_telisi gw_xili swd_huiyan hs_pyros
  `),
  epic: splitIds(`
    pal_yueqi pal_yuejinzhao pal_mingxiu hs_tyrande hs_amala yxs_libai swd_shuwaner swd_kendi lingju daxiaoqiao sunxiu swd_weida
    swd_lilian yxs_luban hs_alextrasza zhugeguo sp_caiwenji ow_yuanshi diy_zhenji swd_jipeng swd_cheyun pal_xuanxiao old_zhonghui
    swd_tuobayuer gjqt_bailitusu xunyu swd_jiliang liuxie hs_totemic zhangxingcai swd_muyue pal_zixuan hs_bchillmaw swd_lanyin
    gjqt_xiayize hs_aedwin hs_antonidas swd_chenjingchou yxs_yangyuhuan gjqt_fengqingxue pal_xuejian xunyou re_daqiao re_zhouyu
    hs_wvelen zhugeke swd_kama swd_anka caozhi wuguotai yxs_aijiyanhou swd_zhiyin re_guanyu sp_diaochan swd_huanyuanzhi swd_kangnalishi
    re_huanggai hs_alakir swd_xiarou pal_murongziying swd_wangsiyue gjqt_fanglansheng swd_qiner hs_xsylvanas zhongyao hs_blingtron
    hs_fuding shixie hs_lafamu hs_nozdormu ow_tianshi yxs_guiguzi ow_zhixuzhiguang hs_jiaziruila hs_yelise hs_xuefashi hs_liadrin
    gw_aisinie gw_falanxisika pal_lixiaoyao pal_xingxuan gjqt_ouyangshaogong gjqt_xunfang
  `),
  rare: splitIds(`
    pal_shenqishuang hs_selajin hs_enzoth hs_yashaji hs_yogg hs_kcthun pal_nangonghuang pal_wangpengxu gw_yioufeisi gw_luoqi sunluban
    sunluyu zhangliang zhangbao sp_zhangjiao swd_xiyan ow_falaozhiying yxs_kaisa yxs_napolun hs_nate yxs_jinke yxs_yuefei guyong
    hs_anomalus hs_jinglinglong jiangqing mayunlu re_liubei re_lidian swd_xiaohuanglong hs_alleria jsp_huangyueying hs_lreno hs_zhouzhuo
    cenhun hs_loatheb sunziliufang hs_finley ow_chanyata yxs_huamulan cuiyan wangji xin_liru swd_quxian caorui ow_liekong
    ow_zhixuzhiguang lifeng sundeng hs_xialikeer hs_sainaliusi hs_lrhonin yxs_diaochan hs_anduin swd_hengai hs_wuther lusu bulianshi
    swd_shuijing swd_sikongyu zhangliao liufeng diy_yuji re_zhangliao caoang hs_zhishigushu pal_jingtian swd_shanxiaoxiao yxs_caocao
    jianyong manchong swd_linyue swd_xuanyuanjiantong swd_maixing diy_xuhuang dengai hs_jaina zhonghui gjqt_xiangling zhugejin
    swd_jiuyou diy_zhouyu pal_changqing swd_yuchiyanhong swd_duopeng swd_yuli swd_rongshuang taishici pal_zhaoliner re_machao zhanghe
    zhangzhang xin_fazheng caochong caifuren xin_masu swd_situqiang hs_malfurion yxs_bole yj_jushou gjqt_yuewuyi hs_mijiaojisi yxs_mozi
    gjqt_hongyu hs_waleera zhangsong sp_dongzhuo jiangwei swd_chunyuheng hetaihou swd_jiangziya liushan zhugedan sp_zhaoyun re_huatuo
    swd_nicole sp_jiangwei swd_zhuoshanzhu swd_shaowei caopi jiaxu maliang lingtong wangyi chenqun mifuren pal_linyueru swd_jialanduo
    sp_machao caiwenji hs_yngvar re_xushu re_huangyueying
  `),
}

export default {
  rank: { rarity },
  game: { getRarity },
  translate: { common: '普通', rare: '稀有', epic: '史诗', legend: '传说' },
} satisfies Partial<ModeModule>
