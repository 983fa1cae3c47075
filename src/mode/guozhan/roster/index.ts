/** The soldiers, and the characters whose skills come from other packs. Characters with new skills have a file each. */
import { getOption } from '../kingdoms.ts'

declare global {
  interface Lib {
    /** The characters that also exist as rulers. */
    junList: string[]
  }
  interface Game {
    /** Adds this mode's characters to the game. With `all`, adds even those that exist in another pack. */
    enlistRoster(all?: boolean): void
  }
}

export const enlistRoster = (all?: boolean): void => {
  for (const [id, entry] of Object.entries(lib.characterPack.mode_guozhan)) {
    const person = id.slice('gz_'.length)
    lib.translate[id] ??= lib.translate[person]
    entry[4] ??= []
    if (all || getOption('onlyguozhan') || !lib.character[person]) lib.character[id] = entry
  }
  // With `fangtian`, the valid targets depend on the selected ones.
  lib.card.sha.complexTarget = true
}

export default {
  game: { enlistRoster },
  characterPack: {
    mode_guozhan: {
      gz_shibing1wei: ['male', 'wei', 0, [], ['unseen']],
      gz_shibing2wei: ['female', 'wei', 0, [], ['unseen']],
      gz_shibing1shu: ['male', 'shu', 0, [], ['unseen']],
      gz_shibing2shu: ['female', 'shu', 0, [], ['unseen']],
      gz_shibing1wu: ['male', 'wu', 0, [], ['unseen']],
      gz_shibing2wu: ['female', 'wu', 0, [], ['unseen']],
      gz_shibing1qun: ['male', 'qun', 0, [], ['unseen']],
      gz_shibing2qun: ['female', 'qun', 0, [], ['unseen']],
      gz_caocao: ['male', 'wei', 4, ['jianxiong']],
      gz_simayi: ['male', 'wei', 3, ['fankui', 'guicai']],
      gz_xiahoudun: ['male', 'wei', 4, ['ganglie']],
      gz_zhangliao: ['male', 'wei', 4, ['tuxi']],
      gz_xuzhu: ['male', 'wei', 4, ['luoyi']],
      gz_guojia: ['male', 'wei', 3, ['tiandu', 'yiji']],
      gz_zhenji: ['female', 'wei', 3, ['luoshen', 'qingguo']],
      gz_xiahouyuan: ['male', 'wei', 4, ['shensu']],
      gz_zhanghe: ['male', 'wei', 4, ['qiaobian']],
      gz_xuhuang: ['male', 'wei', 4, ['gzduanliang']],
      gz_caoren: ['male', 'wei', 4, ['jushou']],
      gz_dianwei: ['male', 'wei', 4, ['qiangxi']],
      gz_xunyu: ['male', 'wei', 3, ['quhu', 'jieming']],
      gz_caopi: ['male', 'wei', 3, ['xingshang', 'fangzhu']],
      gz_re_lidian: ['male', 'wei', 3, ['xunxun', 'wangxi']],
      gz_zangba: ['male', 'wei', 4, ['hengjiang']],
      gz_guanyu: ['male', 'shu', 5, ['wusheng']],
      gz_zhangfei: ['male', 'shu', 4, ['paoxiao']],
      gz_zhaoyun: ['male', 'shu', 4, ['longdan']],
      gz_machao: ['male', 'shu', 4, ['mashu', 'tieji']],
      gz_huangyueying: ['female', 'shu', 3, ['jizhi', 'qicai']],
      gz_huangzhong: ['male', 'shu', 4, ['liegong']],
      gz_weiyan: ['male', 'shu', 4, ['kuanggu']],
      gz_pangtong: ['male', 'shu', 3, ['lianhuan', 'oldniepan']],
      gz_sp_zhugeliang: ['male', 'shu', 3, ['huoji', 'bazhen', 'kanpo']],
      gz_liushan: ['male', 'shu', 3, ['xiangle', 'fangquan']],
      gz_menghuo: ['male', 'shu', 4, ['huoshou', 'zaiqi']],
      gz_zhurong: ['female', 'shu', 4, ['juxiang', 'lieren']],
      gz_ganfuren: ['female', 'shu', 3, ['gzshushen', 'shenzhi']],
      gz_ganning: ['male', 'wu', 4, ['qixi']],
      gz_lvmeng: ['male', 'wu', 4, ['keji']],
      gz_huanggai: ['male', 'wu', 4, ['kurou']],
      gz_zhouyu: ['male', 'wu', 3, ['yingzi', 'fanjian']],
      gz_daqiao: ['female', 'wu', 3, ['guose', 'liuli']],
      gz_sunjian: ['male', 'wu', 4, ['gzyinghun']],
      gz_xiaoqiao: ['female', 'wu', 3, ['tianxiang', 'hongyan']],
      gz_taishici: ['male', 'wu', 4, ['tianyi']],
      gz_zhoutai: ['male', 'wu', 4, ['gzbuqu']],
      gz_re_lusu: ['male', 'wu', 3, ['haoshi', 'dimeng']],
      gz_zhangzhang: ['male', 'wu', 3, ['zhijian', 'guzheng']],
      gz_dingfeng: ['male', 'wu', 4, ['fenxun', 'duanbing']],
      gz_chendong: ['male', 'wu', 4, ['duanxie', 'fenming']],
      gz_huatuo: ['male', 'qun', 3, ['qingnang', 'jijiu']],
      gz_lvbu: ['male', 'qun', 5, ['wushuang']],
      gz_diaochan: ['female', 'qun', 3, ['lijian', 'biyue']],
      gz_re_yuanshao: ['male', 'qun', 4, ['luanji']],
      gz_yanwen: ['male', 'qun', 4, ['shuangxiong']],
      gz_pangde: ['male', 'qun', 4, ['mashu', 'mengjin']],
      gz_zhangjiao: ['male', 'qun', 3, ['leiji', 'guidao']],
      gz_mateng: ['male', 'qun', 4, ['mashu', 'xiongyi']],
      gz_jiling: ['male', 'qun', 4, ['shuangren']],
      gz_panfeng: ['male', 'qun', 4, ['kuangfu']],
      gz_hetaihou: ['female', 'qun', 3, ['zhendu', 'qiluan']],
    },
  },
  translate: {
    // These skills are defined in other packs, but only this mode uses them.
    gzduanliang: '断粮',
    gzduanliang_info: '你可以将一张黑色的基本牌或装备牌当【兵粮寸断】使用；你可以对距离不大于2的角色使用【兵粮寸断】。',
    gzshushen: '淑慎',
    gzshushen_info: '当你回复1点体力后，你可以令与你势力相同的一名其他角色摸一张牌。',
    gz_shibing1wei: '魏兵',
    gz_shibing2wei: '魏兵',
    gz_shibing1shu: '蜀兵',
    gz_shibing2shu: '蜀兵',
    gz_shibing1wu: '吴兵',
    gz_shibing2wu: '吴兵',
    gz_shibing1qun: '群兵',
    gz_shibing2qun: '群兵',
  },
} satisfies Partial<ModeModule>
