/** The characters for four against four. */

declare global {
  interface Lib {
    choiceFour: string[]
  }
}

const choiceFour = `sunquan re_ganning re_lvmeng re_zhouyu re_daqiao re_luxun sunshangxiang re_liubei re_guanyu re_zhangfei zhugeliang
  re_zhaoyun re_machao huangyueying re_xushu re_caocao re_simayi re_xiahoudun re_zhangliao re_xuzhu re_guojia zhenji re_lidian re_lvbu
  diaochan re_huatuo xiahouyuan huangzhong xiaoqiao dianwei pangtong sp_zhugeliang taishici pangde yanwen xuhuang sunjian jiaxu dongzhuo
  zhanghe dengai jiangwei liushan sunce caozhi zhangchunhua xin_masu xin_fazheng xin_xushu lingtong wuguotai xusheng chengong gaoshun
  xunyou wangyi zhonghui madai liaohua chengpu handang bulianshi jianyong panzhangmazhong yufan xin_liru fuhuanghou caozhen chenqun
  hanhaoshihuan wuyi zhoucang guyong sunluban jushou caifuren caoxiu liuchen gongsunyuan guohuanghou liyan cenhun liuyu sundeng
  sp_caiwenji yuejin sp_jiangwei simalang chengyu caoang wangji wenpin zhugedan mizhu mayunlu zhugeke zumao dingfeng sunhao zhanglu
  hetaihou litong dongbai yanbaihu zhugejin daxiaoqiao`.split(/\s+/)

export default { choiceFour } satisfies Partial<ModeModule>
