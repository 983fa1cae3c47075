/** Options of the identity mode and its online rooms. The menu shows them before the mode is loaded. */
import { define } from '../../game/base/define.ts'
import type { SettingsOf } from '../../game/app/settings/record.ts'
import * as common from '../../game/app/settings/modes.ts'
import { toggleRows } from '../../game/app/settings/rows.ts'
import { shouldRevealRoles } from '../../game/engine/turns/turn.ts'

const VARIANTS = { normal: '标准', zhong: '明忠' }
const SEATS = common.createSeatChoices(2, 8)
const ROUNDS = { off: '关闭', one: '一轮', two: '两轮', three: '三轮', always: '始终' }
const BANS = { off: '关闭', zhu: '主公', zhong: '忠臣', nei: '内奸', fan: '反贼' }
const OFFER_SIZES = { 3: '三', 4: '四', 5: '五', 6: '六', 8: '八', 10: '十' }

const TWO_RENEGADES_INTRO = '开启后游戏中将有两个内奸（内奸胜利条件仍为主内1v1时击杀主公）'
const SPECIAL_ROLES_INTRO = '开启后游戏中将增加军师、大将、贼首三个身份'
const STRONG_LORD_INTRO = '为主公增加一个额外技能'
const VARIANT_INTRO = '明忠模式详见帮助'

/** Shows the roles immediately if the chosen round has already passed. */
const revealRoles = (): void => {
  if (!game.showIdentity || !shouldRevealRoles()) return
  _status.identityShown = true
  game.showIdentity(false)
}

const createOfferSizeOption = (name: string, init: string): OptionRecord => ({ name, init, restart: true, item: OFFER_SIZES })

const config = {
  identity_mode: { name: '游戏模式', init: 'normal', frequent: true, restart: true, intro: VARIANT_INTRO, item: VARIANTS },
  player_number: { name: '游戏人数', init: '8', frequent: true, restart: true, item: SEATS },
  double_nei: { name: '双内奸', init: false, frequent: true, restart: true, intro: TWO_RENEGADES_INTRO },
  double_character: { name: '双将模式', init: false, frequent: true, restart: true },
  special_identity: { name: '特殊身份', init: false, frequent: true, restart: true, intro: SPECIAL_ROLES_INTRO },
  zhong_card: { name: '明忠卡牌替换', init: true, frequent: true, restart: true },
  double_hp: common.double_hp,
  auto_identity: { name: '自动显示身份', init: 'off', intro: '游戏进行若干轮将自动显示所有角色的身份', item: ROUNDS, onsave: revealRoles },
  auto_mark_identity: { name: '自动标记身份', init: true, intro: '根据角色的出牌行为自动标记可能的身份' },
  ban_weak: common.ban_weak,
  ban_strong: common.ban_strong,
  enhance_zhu: { name: '加强主公', init: false, restart: true, intro: STRONG_LORD_INTRO },
  free_choose: common.free_choose,
  change_identity: { ...common.change_identity, name: '自由选择身份和座位' },
  change_choice: common.change_choice,
  change_card: common.change_card,
  continue_game: common.continue_game,
  dierestart: common.dierestart,
  revive: common.revive,
  ban_identity: { name: '屏蔽身份', init: 'off', item: BANS },
  ban_identity2: { name: '屏蔽身份2', init: 'off', item: BANS },
  ban_identity3: { name: '屏蔽身份3', init: 'off', item: BANS },
  ai_strategy: {
    name: '内奸策略',
    init: 'ai_strategy_1',
    intro: '设置内奸对主忠反的态度',
    item: {
      ai_strategy_1: '均衡',
      ai_strategy_2: '偏反',
      ai_strategy_3: '偏忠',
      ai_strategy_4: '酱油',
      ai_strategy_5: '天使',
      ai_strategy_6: '仇主',
    },
  },
  difficulty: common.difficulty,
  choice_zhu: createOfferSizeOption('主公候选武将数', '3'),
  choice_zhong: createOfferSizeOption('忠臣候选武将数', '4'),
  choice_nei: createOfferSizeOption('内奸候选武将数', '5'),
  choice_fan: createOfferSizeOption('反贼候选武将数', '3'),
  update({ identity_mode, player_number, double_character, ban_identity, ban_identity2 }, rows) {
    const normal = identity_mode !== 'zhong'
    const bans = normal && ban_identity !== 'off'
    toggleRows(rows, {
      player_number: normal,
      enhance_zhu: normal,
      auto_identity: normal,
      double_nei: normal && player_number !== '2',
      choice_zhu: normal,
      choice_zhong: normal,
      choice_nei: normal,
      choice_fan: normal,
      ban_identity: normal,
      ban_identity2: bans,
      ban_identity3: bans && ban_identity2 !== 'off',
      special_identity: normal && player_number === '8',
      zhong_card: !normal,
      double_hp: double_character,
    })
  },
} satisfies Options

const connect = {
  connect_identity_mode: config.identity_mode,
  connect_player_number: config.player_number,
  connect_zhong_card: config.zhong_card,
  connect_double_nei: { ...config.double_nei, frequent: false },
  connect_double_character: config.double_character,
  connect_special_identity: config.special_identity,
  connect_ban_weak: config.ban_weak,
  connect_ban_strong: config.ban_strong,
  connect_enhance_zhu: config.enhance_zhu,
  update({ connect_identity_mode, connect_player_number }, rows) {
    const normal = connect_identity_mode !== 'zhong'
    toggleRows(rows, {
      connect_player_number: normal,
      connect_enhance_zhu: normal,
      connect_double_nei: normal && connect_player_number !== '2',
      connect_special_identity: normal && connect_player_number === '8',
      connect_zhong_card: !normal,
    })
  },
} satisfies Options

define(lib.mode, { identity: { config, connect } })

declare global {
  interface ModeSettings extends SettingsOf<typeof config> {
    /** The roles for two to eight seats. */
    identity: string[][]
  }
}
