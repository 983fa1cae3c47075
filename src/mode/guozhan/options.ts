/** Options of kingdom war and its online rooms. The menu shows them before the mode is loaded. */
import { define } from '../../game/base/define.ts'
import type { SettingsOf } from '../../game/app/settings/record.ts'
import * as common from '../../game/app/settings/modes.ts'
import { toggleRows } from '../../game/app/settings/rows.ts'

const REWARDS = { 0: '关闭', 1: '一张', 2: '两张', 3: '三张' }
const OFFER_SIZES = { 5: '五', 6: '六', 7: '七', 8: '八', 9: '九', 10: '十' }

const config = {
  guozhan_mode: { name: '游戏模式', init: 'normal', frequent: true, item: { normal: '标准', mingjiang: '明将' } },
  player_number: { name: '游戏人数', init: '8', frequent: true, restart: true, item: common.createSeatChoices(3, 8) },
  initshow_draw: { name: '首亮摸牌', init: '2', frequent: true, intro: '第一个明置身份牌的角色可获得摸牌奖励', item: REWARDS },
  zhulian: { name: '珠联璧合', init: true, intro: '主将和副将都明置后，若为特定组合，可摸两张牌或回复一点体力' },
  guozhanpile: { name: '使用国战牌堆', init: true, frequent: true, restart: true },
  onlyguozhan: { name: '使用国战武将', init: true, frequent: true, restart: true, intro: '开启武将技能将替换为国战版本并禁用非国战武将' },
  junzhu: { name: '替换君主', init: true, restart: true, intro: '开启后将使用国战君主替换原武将牌' },
  double_hp: common.double_hp,
  ban_weak: common.ban_weak,
  ban_strong: common.ban_strong,
  free_choose: common.free_choose,
  onlyguozhanexpand: { name: '默认展开自由选将', init: false, restart: true, intro: '开启后自由选将对话框将默认显示全部武将' },
  change_identity: common.change_identity,
  change_choice: common.change_choice,
  change_card: common.change_card,
  continue_game: { ...common.continue_game, init: true },
  dierestart: common.dierestart,
  revive: common.revive,
  difficulty: common.difficulty,
  choice_num: { name: '候选武将数', init: '7', restart: true, item: OFFER_SIZES },
  update: ({ onlyguozhan }, rows) => toggleRows(rows, { junzhu: onlyguozhan }),
} satisfies Options

const connect = {
  connect_player_number: config.player_number,
  connect_initshow_draw: config.initshow_draw,
  connect_zhulian: config.zhulian,
  connect_guozhanpile: config.guozhanpile,
  connect_onlyguozhan: config.onlyguozhan,
  connect_junzhu: config.junzhu,
  connect_ban_weak: { ...config.ban_weak, init: false },
  connect_ban_strong: config.ban_strong,
  update: ({ connect_onlyguozhan }, rows) => toggleRows(rows, { connect_junzhu: connect_onlyguozhan }),
} satisfies Options

define(lib.mode, { guozhan: { config, connect } })

declare global {
  interface ModeSettings extends SettingsOf<typeof config> {}
}
