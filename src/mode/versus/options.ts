/** Options of team battles and their online rooms. The menu shows them before the mode is loaded. */
import { define } from '../../game/base/define.ts'
import type { SettingsOf } from '../../game/app/settings/record.ts'
import * as common from '../../game/app/settings/modes.ts'
import { createConfirmedAction, toggleRows } from '../../game/app/settings/rows.ts'

const SUB_MODES = { standard: '自由', three: '统率', jiange: '剑阁', siguo: '四国', two: '2v2', four: '4v4' }
const FORMATS = { '1v1': '1v1', '2v2': '2v2', '3v3': '3v3', '4v4': '4v4' }
const CHANCES = { increase: '大概率', normal: '默认概率', off: '不出现' }

const NEW_HAND_INTRO = '最后行动的角色可在开局时重铸一次手牌'
const RESERVES_INTRO = '每个额外选择一名武将，死亡后用该武将代替重新上场，替补武将用完时失败'
const EXPANDED_INTRO = '选将框打开时直接显示全部武将（可能使游戏在开始时卡顿）'

const createCountChoices = (...counts: number[]): Choices => Object.fromEntries(counts.map((count) => [count, count ? count + '人' : '无']))

const resetLadder = (): void => {
  game.save('ladder', { current: 900, top: 900, month: new Date().getMonth() }, 'versus')
  // The stake of a running game was deducted from the old score, so it must not be paid back to the new one.
  delete _status.ladder_tmp
  if (ui.ladder) ui.ladder.textContent = game.getLadderName!(900)
}

const config = {
  // `item` is a function, so that the stored value "endless" remains valid. The menu does not offer it.
  versus_mode: { name: '游戏模式', init: 'three', frequent: true, restart: true, item: () => SUB_MODES },
  ladder: { name: '天梯模式', init: true, frequent: true, restart: true },
  ladder_monthly: { name: '每月重置天梯', init: true, frequent: true },
  enable_all: { name: '启用全部武将', init: false, frequent: true, restart: true },
  enable_all_cards_four: { name: '启用全部卡牌', init: false, frequent: true, restart: true },
  enable_all_three: { name: '启用全部武将', init: false, frequent: true, restart: true },
  enable_all_cards: { name: '启用全部卡牌', init: false, frequent: true, restart: true },
  four_assign: { name: '代替队友选将', init: false, restart: true },
  four_phaseswap: { name: '代替队友行动', init: false, restart: true },
  two_assign: { name: '代替队友选将', init: false, restart: true },
  two_phaseswap: { name: '代替队友行动', init: false, restart: true },
  free_choose: { ...common.free_choose, frequent: true },
  fouralign: { name: '自由选择阵型', init: false },
  change_identity: common.change_identity,
  change_choice: { ...common.change_choice, frequent: true },
  double_character_jiange: { name: '双将模式', init: false, frequent: true },
  replace_handcard_two: { name: '末位可换牌', init: true, frequent: true, intro: NEW_HAND_INTRO },
  replace_character_two: { name: '替补模式', init: false, frequent: true, intro: RESERVES_INTRO },
  expand_dialog: { name: '默认展开选将框', init: false, intro: EXPANDED_INTRO },
  siguo_character: { name: '专属武将出场率', init: 'increase', frequent: true, item: CHANCES },
  ban_weak: common.ban_weak,
  ban_strong: common.ban_strong,
  ladder_reset: { name: '重置天梯数据', clear: true, onclick: createConfirmedAction(resetLadder) },
  update({ versus_mode: mode, ladder, four_assign, four_phaseswap }, rows) {
    const [two, three, four] = ['two', 'three', 'four'].map((id) => mode === id)
    toggleRows(rows, {
      ladder: four,
      ladder_monthly: four && ladder,
      ladder_reset: four && ladder,
      enable_all: four,
      enable_all_cards_four: four,
      four_assign: four,
      four_phaseswap: four,
      expand_dialog: four,
      fouralign: four,
      change_choice: !four,
      enable_all_three: three,
      enable_all_cards: three,
      free_choose: !four && mode !== 'standard',
      double_character_jiange: mode === 'jiange',
      replace_handcard_two: two,
      replace_character_two: two,
      two_assign: two,
      two_phaseswap: two,
      change_identity: two || mode === 'siguo' || (four && !four_assign && !four_phaseswap),
      siguo_character: mode === 'siguo',
    })
  },
} satisfies Options

const connect = {
  connect_versus_mode: { name: '游戏模式', init: '1v1', frequent: true, item: FORMATS },
  connect_replace_handcard: config.replace_handcard_two,
  connect_choice_num: { name: '侯选武将数', init: '20', frequent: true, item: createCountChoices(12, 16, 20, 24, 40) },
  connect_replace_number: { name: '替补人数', init: '2', frequent: true, item: createCountChoices(0, 1, 2, 3, 4, 5) },
  connect_ban_weak: config.ban_weak,
  connect_ban_strong: config.ban_strong,
  update({ connect_versus_mode: format }, rows) {
    toggleRows(rows, {
      connect_choice_num: format === '1v1',
      connect_replace_number: format === '1v1',
      connect_replace_handcard: format === '2v2' || format === '3v3',
    })
  },
} satisfies Options

define(lib.mode, { versus: { config, connect } })

declare global {
  interface ModeSettings extends SettingsOf<typeof config> {}
}
