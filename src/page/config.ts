/**
 * Default settings. The defaults of menu options are in `src/game/app/settings/`.
 * Stored settings override these defaults. Arrays and objects are not merged, but replaced.
 */

/** Skills that spend hand cards. Together with a skill that refills the hand, they are too strong. */
const CARD_SPENDING_SKILLS = ['rende', 'anxian', 'yinguo', 'qingjian']

export default {
  /** Characters that are never offered. Despite the key's name, this also applies to players. */
  forbidai: ['miheng', 'ns_liuzhang'],
  /** Characters that the player has added to `forbidai` with the switch AI可选. */
  forbidai_user: [] as string[],
  /** Characters that the option 屏蔽弱将 excludes. */
  forbidall: [
    ...['xiahouyuan', 'huangzhong', 'weiyan', 'dianwei', 'zhangjiao', 're_caocao', 'simayi', 'guanyu'],
    ...['zhangfei', 'zhaoyun', 'ganning', 'lvmeng', 'lvbu'],
  ],
  /** Characters that 屏蔽弱将 excludes if their better version is available. */
  replacecharacter: {
    zhangjiao: 'sp_zhangjiao',
    re_caocao: 'caocao',
    simayi: 're_simayi',
    guanyu: 're_guanyu',
    zhangfei: 're_zhangfei',
    zhaoyun: 're_zhaoyun',
    ganning: 're_ganning',
    lvmeng: 're_lvmeng',
    lvbu: 're_lvbu',
    liubei: 're_liubei',
    yuanshao: 're_yuanshao',
  } as Record<string, string>,
  /** Characters that are not offered if each player has two characters. */
  forbiddouble: ['zhugedan', 'swd_kangnalishi', 'dongzhuo', 'wutugu', 'hs_siwangzhiyi', 'hs_ronghejuren', 'hs_shanlingjuren'],
  forbidversus: ['swd_kangnalishi'],
  forbidchess: ['hetaihou', 'swd_kangnalishi'],
  forbidboss: ['caiwenji', 'gjqt_aruan', 'pal_xuanxiao', 'swd_hupo'],
  forbidstone: [
    ...['zhugedan', 'pal_xuanxiao', 'hs_malfurion', 'lusu', 'chenlin', 'hs_siwangzhiyi', 'gjqt_bailitusu', 'yuanshao', 'swd_anka'],
    ...['swd_nicole', 'daqiao', 're_daqiao', 'hs_xuanzhuanjijia', 'zhuran', 'huatuo', 'swd_tuwei', 'hs_guldan', 'wangyi', 'caoang'],
    ...['swd_guyue', 'swd_rongshuang', 'swd_jiangziya', 'guojia', 're_guojia', 'shen_caocao', 'swd_qiner', 'caopi', 'hs_yngvar'],
    ...['guansuo', 'gjqt_aruan', 'swd_hanluo', 'hs_anduin', 'swd_huanglei', 'yxs_yujix', 'yxs_luzhishen', 'swd_muyun', 'ow_tianshi'],
    ...['pal_yuejinzhao', 'hs_antonidas', 'xushi', 'hs_lreno'],
  ],

  /** Conflicting skills: a seat with both skills of a pair cannot use the first. `huashen` conflicts with any second character. */
  forbid: [
    ['huashen'],
    ...['lianying', 'boss_juejing', 'shangshi'].flatMap((first) => CARD_SPENDING_SKILLS.map((second) => [first, second])),
    ['rende', 'relianying'],
    ['rende', 'yuling'],
    ['anxian', 'relianying'],
    ['anxian', 'yuling'],
    ['yinguo', 'relianying'],
    ['yinguo', 'yuling'],
    ['shenxing', 'relianying'],
    ['qingjian', 'relianying'],
    ['qingjian', 'yuling'],
    ['qingjian', 'tuntian'],
    ['qingnang', 'yiji'],
    ['qingnang', 'reyiji'],
    ['reyiji', 'tuntian'],
    ['tuntian', 'guidao'],
    ['tuntian', 'tiandao'],
    ['tuntian', 'huanshi'],
    ['jiushi', 'guixin'],
    ['xiuhua', 'qiaoxie'],
    ['xiuhua', 'xuanfeng'],
    ['xiuhua', 'duanxing'],
    ['xiuhua', 'xiaoji'],
  ],
  forbidlist: [] as string[],
  customforbid: [] as string[][],

  all: {
    qebcharacters: ['standard', 'shenhua', 'refresh', 'yijiang', 'sp', 'extra', 'old'],
    qebcards: ['standard', 'extra', 'sp', 'guozhan'],
    /** Built-in modes. All others come from extensions. */
    stockmode: ['identity', 'guozhan', 'versus', 'boss', 'chess', 'stone', 'connect', 'brawl', 'tafang'],
    stockextension: ['boss', 'cardpile', 'coin', 'wuxing'],
  } as Record<'qebcharacters' | 'qebcards' | 'stockmode' | 'stockextension' | 'characters' | 'cards' | 'plays' | 'mode', string[]> &
    Record<string, any>,

  /** The base unit of delays and animations, in milliseconds. */
  duration: 500,
  sort: 'type_sort',

  // Online play.
  connect_avatar: 'caocao',
  connect_nickname: 'Tavrik玩家',
  recentIP: [] as string[],
  connect_characters: [] as string[],
  connect_cards: [] as string[],

  /** The label of the info mark on cards, seats and buttons. */
  intro: 'i',
  asset_image: true,
  asset_font: true,

  // Packs and piles. Names of packs that are not installed have no effect.
  characters: ['standard', 'shenhua', 'refresh', 'sp', 'yijiang'],
  cards: ['standard', 'ex', 'extra', 'sp', 'classic', 'basic'],
  plays: [] as string[],
  extensions: [] as string[],
  hiddenCharacterPack: [] as string[],
  hiddenCardPack: [] as string[],
  hiddenPlayPack: [] as string[],
  hiddenModePack: [] as string[],
  hiddenBackgroundPack: [] as string[],
  customBackgroundPack: [] as string[],
  banned: [] as string[],
  bannedcards: [] as string[],
  bannedpile: {} as Record<string, number[]>,
  addedpile: {} as Record<string, [string, number, string, string?][]>,
  customcardpile: {} as Record<string, [banned: Record<string, number[]>, added: Record<string, [string, number, string, string?][]>]>,
  favouriteCharacter: [] as string[],
  /** Skills whose automatic use the player has turned off. */
  autoskilllist: [] as string[],
  /** Skills for which the player has chosen the older version. */
  vintageSkills: [] as string[],
  brokenFile: [] as string[],

  // Saved data.
  skin: {} as Record<string, number>,
  gameRecord: {} as Record<string, any>,
  extensionInfo: {} as Record<string, { image?: string[]; mode?: string[]; unsettled?: 'draft' | 'files' | 'gone' | 'codegone' }>,
  coin: 0,
  mode: 'identity',

  mode_config: {
    /** Default settings for all modes. When a mode starts, they are added to its own settings, which have priority. */
    global: {
      player_number: 8,
      auto_identity: 'off',
      double_character: false,
      free_choose: true,
      swap: true,
      change_identity: true,
      battle_number: 3,
      double_hp: 'pingjun',
    },
    identity: {
      /** The roles in a game of two to eight players. */
      identity: [
        ['zhu', 'fan'],
        ['zhu', 'nei', 'fan'],
        ['zhu', 'zhong', 'nei', 'fan'],
        ['zhu', 'zhong', 'nei', 'fan', 'fan'],
        ['zhu', 'zhong', 'nei', 'fan', 'fan', 'fan'],
        ['zhu', 'zhong', 'zhong', 'nei', 'fan', 'fan', 'fan'],
        ['zhu', 'zhong', 'zhong', 'nei', 'fan', 'fan', 'fan', 'fan'],
      ],
    },
    guozhan: { difficulty: 'normal', initshow_draw: 2, dierestart: true },
  } as Record<string, Record<string, any>>,
}
